using System.Diagnostics;

namespace Fenholt.Tests;

/// <summary>Measures how long it takes to load the whole user document and the configs.</summary>
static class LoadingTime
{
    /// <returns>Milliseconds.</returns>
    public static long Measure(string folder)
    {
        var watch = Stopwatch.StartNew();
        UserDocuments.Serve(SavingProgram.SaveIn(folder).LoadLocalData().Result!);
        return watch.ElapsedMilliseconds;
    }
}
