/*
 * Writes sample results into the first day of a saved set, and separately reads the second day and
 * builds a wave in memory.
 */
namespace Fenholt.Developer;

public sealed class SetDayDataExample : Component
{
    [Inject] UserDataAccessService _data = null!;

    [ButtonMethod("Mark the first day as won")]
    public void DoSomething()
    {
        var set = _data.tryGetSetData("map-1", "set-1")!;
        (set.attribution.IsLocked, set.attribution.PassTimestamp, set.attribution.AttemptsCount) = (false, new(0, 0), 0);
        // Days count from 0. The values agree with each other: a day won at the second attempt was
        // not passed by the first.
        var day = set.getDay(0)!;
        (day.Passed, day.CountOfAttempts, day.PassByFirstAttempt, day.FirstLooseTimestamp) = (true, 2, false, new(0, 0));
        (day.Statistics.DeathCount, day.Statistics.RewardedVideoView) = (22, 2);
    }
}

public sealed class WorkWithDataExample : DataExample
{
    [ButtonMethod("Make up a wave")]
    public void Test()
    {
        var day = Data.getDayData("map-1", "set-1", 1);
        // This wave is only logged and is not added to the day.
        var wave = new WaveData { order = 0, wave_delay = 100, enemies = new() { ["zombie"] = new() { id = "zombie", count = 10 } } };
        Log.Info($"The second day was tried {day?.CountOfAttempts} times, and {wave.enemies["zombie"].count} zombies could come");
    }
}
