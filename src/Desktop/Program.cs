using System.Diagnostics;
using Fenholt.Engine;

namespace Fenholt.Desktop;

static class Program
{
    static int Main(string[] arguments)
    {
        Log.Written += Tell;
        try
        {
            var options = Options.Parse(arguments);
            if (options.Benchmark) Benchmark.Run(options);
            else if (options.Picture is { } file) PictureCommand.Run(options, file);
            else if (PlayCommand.Run(options)) StartAnew(arguments);
            return 0;
        }
        catch (StartFailure failure)
        {
            Console.Error.WriteLine(failure.Message);
            return 1;
        }
    }

    static void Tell(LogEntry entry)
    {
        if (entry.Level != LogLevel.Log) Console.Error.WriteLine(entry);
    }

    static void StartAnew(string[] arguments)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!);
        // Where the runtime was started with the program as its first argument, it has to be again.
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet") start.ArgumentList.Add(typeof(Program).Assembly.Location);
        foreach (var argument in arguments) start.ArgumentList.Add(argument);
        Process.Start(start)?.Dispose();
    }
}
