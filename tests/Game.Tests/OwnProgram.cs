/*
 * Finds the dotnet host three folders above the running runtime's directory and runs this assembly
 * with it, redirecting standard output so that the caller can read it.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Fenholt.Tests;

/// <summary>Starts this assembly as a separate program.</summary>
static class OwnProgram
{
    public static Process Start(params string[] arguments)
    {
        var dotnet = Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "..", "..", "..", "dotnet");
        return Process.Start(new ProcessStartInfo(dotnet, [typeof(OwnProgram).Assembly.Location, .. arguments]) { RedirectStandardOutput = true })!;
    }
}
