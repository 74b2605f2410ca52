using System.Diagnostics;

namespace Fenholt.Desktop;

/// <summary>Starts this program as another process.</summary>
static class OwnProcess
{
    public static Process Start(IEnumerable<string> arguments) => Process.Start(Info(arguments))!;

    /// <summary>Runs the program to its end and returns its output. Its saves and caches are in a folder of their own.</summary>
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
        // If this process was started by "dotnet", the new one needs the program as its first argument, too.
        if (Path.GetFileNameWithoutExtension(program) == "dotnet") arguments = arguments.Prepend(typeof(OwnProcess).Assembly.Location);
        return new ProcessStartInfo(program, arguments);
    }
}
