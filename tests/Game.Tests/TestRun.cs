// The game keeps some state once for the whole program, such as who listens to nightfall.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Fenholt.Tests;

static class TestRun
{
    /// <summary>The long forms of tests run before a release.</summary>
    public static bool IsLong { get; } = System.Environment.GetEnvironmentVariable("FENHOLT_LONG") == "1";
}
