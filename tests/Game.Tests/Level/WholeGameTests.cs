/*
 * Plays the complete game without a player at the controls and checks two properties of the whole:
 * equal seeds give equal days, and a running night allocates no memory. PlayDay sums a day up in a
 * PlayedDay, whose value equality makes the comparison. The night is filled by FullNight, which
 * also supplies the expected numbers.
 */
namespace Fenholt.Tests;

/// <summary>The level as the game composes it, with its land, its interface and all services.</summary>
public sealed class WholeGameTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void A_day_with_the_same_seed_has_the_same_result(int day)
    {
        var first = PlayDay(day);
        // The day has to last until 18:00 at least. Otherwise two days that broke off early would
        // count as equal.
        Assert.True(first.Ends is { H: >= 18 } || first.Ends.D > day);
        Assert.Equal(first, PlayDay(day));
    }

    [Fact]
    public void A_full_night_allocates_no_memory()
    {
        using var game = new PlayedGame(day: 1, isSeen: true);
        FullNight.Gather(game.Scene, FullNight.Far);
        game.GoToHour(18.5f);
        var frame = new Frame();
        // By then all pigs have said something, so their texts exist.
        Run(seconds: 40);
        // A list may still grow once, but not repeatedly.
        Assert.Contains(0, Enumerable.Range(0, 3).Select(_ =>
        {
            // Counts this thread only, so tests that run at the same time do not disturb the
            // result.
            var before = GC.GetAllocatedBytesForCurrentThread();
            Run(seconds: 5);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }));
        // The crowd must still be complete at the end, since a night with few characters would
        // prove little.
        Assert.Equal(
            (FullNight.Characters, FullNight.Arrows, DayPhase.Night),
            (
                game.Scene.FindAll<BaseEntity>().Count(static entity => entity is { Health: > 0 } and (Player or UnitObject or Enemy)),
                game.Scene.FindAll<Projectile>().Count,
                game.Scene.Find<DayNightCycle>()!.CurrentPhase));

        void Run(float seconds)
        {
            for (var left = seconds; left > 0; left -= TestLevel.Frame)
            {
                game.World.Step(TestLevel.Frame);
                game.World.Compose(frame);
            }
        }
    }

    sealed record PlayedDay(DayTime Ends, float Health, float X, int NextDay, int Coins);

    static PlayedDay PlayDay(int number)
    {
        using var game = new PlayedGame(number);
        var (day, hero) = (game.Scene.Find<DayNightCycle>()!, game.Scene.Find<Player>()!);
        game.Run(0.1f);
        // Days count from zero, but the watch shows them from one.
        Assert.Equal((number, 5, $"{number + 1}"), (day.dayTime.D, day.dayTime.H, game.Scene.Find<Watch>()!.dayText.Text));
        Assert.True(game.PlayUntil(() => !game.IsInLevel, limit: 700));
        return new(day.dayTime, hero.Health, hero.Position.X, game.Try.day_num, game.User.resources.tryGetResourceCount(DataStrings.Resources.coins));
    }
}
