namespace Fenholt.Desktop;

static class Benchmark
{
    public static void Run(Options options) => throw new StartFailure("There is nothing to measure yet.");
}
