using System.Diagnostics;

namespace Fenholt.Desktop;

/// <summary>This program, started once more.</summary>
static class OwnProcess
{
    public static Process Start(IEnumerable<string> arguments)
    {
        var program = System.Environment.ProcessPath!;
        // Where the runtime was started with the program as its first argument, it has to be again.
        if (Path.GetFileNameWithoutExtension(program) == "dotnet") arguments = arguments.Prepend(typeof(OwnProcess).Assembly.Location);
        return Process.Start(program, arguments);
    }
}
