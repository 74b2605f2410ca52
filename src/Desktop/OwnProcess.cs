using System.Diagnostics;

namespace Fenholt.Desktop;

/// <summary>This program, started once more.</summary>
static class OwnProcess
{
    public static Process Start(IEnumerable<string> arguments) => Process.Start(Info(arguments))!;

    /// <summary>What it writes, once it has ended; its player and caches lie in a folder of his own.</summary>
    public static string Run(string home, params IEnumerable<string> arguments)
    {
        var info = Info(arguments);
        info.RedirectStandardOutput = true;
        foreach (var folder in (string[])["HOME", "XDG_DATA_HOME", "XDG_CACHE_HOME"]) info.Environment[folder] = home;
        using var process = Process.Start(info)!;
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? output : throw new StartFailure("The game did not start.");
    }

    static ProcessStartInfo Info(IEnumerable<string> arguments)
    {
        var program = System.Environment.ProcessPath!;
        // Where the runtime was started with the program as its first argument, it has to be again.
        if (Path.GetFileNameWithoutExtension(program) == "dotnet") arguments = arguments.Prepend(typeof(OwnProcess).Assembly.Location);
        return new ProcessStartInfo(program, arguments);
    }
}
