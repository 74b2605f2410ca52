namespace Fenholt;

static class Garbage
{
    /// <summary>
    /// Bytes that something leaves to be collected once it has settled. The runtime goes on compiling meanwhile
    /// and may leave a little of its own, so a round that leaves nothing counts.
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
