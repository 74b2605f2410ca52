using Fenholt.Engine;

namespace Fenholt.Desktop;

static class Program
{
    static int Main(string[] arguments)
    {
        using var log = new LogFile(UserFolders.Data);
        try
        {
            var options = Options.Parse(arguments);
            if (options.Benchmark) Benchmark.Run(options);
            else if (options.Picture is { } file) PictureCommand.Run(options, file);
            else if (PlayCommand.Run(options)) OwnProcess.Start(arguments).Dispose();
            return 0;
        }
        catch (StartFailure failure)
        {
            Console.Error.WriteLine(failure.Message);
            return 1;
        }
    }
}
