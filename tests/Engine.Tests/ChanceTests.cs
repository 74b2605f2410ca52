/*
 * Checks both ends of the ranges that GameRandom returns.
 */
namespace Fenholt.Engine.Tests;

public class ChanceTests
{
    /// <summary>
    /// Returns the lowest possible draw for 0 and the highest for any other value, so the ends of a
    /// float range are reached without luck.
    /// </summary>
    sealed class Ends(long value) : Random
    {
        public override long NextInt64(long maxValue) => value == 0 ? 0 : maxValue - 1;
    }

    [Fact]
    public void Integer_ranges_exclude_the_upper_end_and_float_ranges_include_both()
    {
        var chance = new GameRandom(7);
        Assert.All(Enumerable.Range(0, 10_000), _ => Assert.InRange(chance.Range(0, 2), 0, 1));
        Assert.Equal(-3f, new GameRandom(new Ends(0)).Range(-3f, 5f));
        Assert.Equal(5f, new GameRandom(new Ends(1)).Range(-3f, 5f));
    }
}
