using System.Diagnostics;

namespace Fenholt.Tests;

/// <summary>How long it takes to have the whole user document and the configs at hand.</summary>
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
