namespace Fenholt;

static class Garbage
{
    /// <summary>
    /// The bytes that an action allocates once it has warmed up. The runtime may still be compiling and allocate a little itself,
    /// so the smallest of several rounds counts.
    /// </summary>
    public static long Of(Action run)
    {
        var least = long.MaxValue;
        for (var round = 0; round < 5 && least > 0; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
