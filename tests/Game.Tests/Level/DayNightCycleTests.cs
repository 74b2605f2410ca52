/*
 * Runs a single clock component in a small test world and compares what it announces with expected
 * diary lines. The constructor subscribes to the static phase events and puts a judge for wins on
 * the event bus, and both write through Note into the same diary, so that order and clock time can
 * be checked together. A test sets up a day with Start, lets the world run, and then reads the
 * diary or the clock. Dispose removes the subscriptions again.
 */
using System.Globalization;

namespace Fenholt.Tests;

/// <summary>Dawn at 5, sunset at 17, and 180 seconds each for day and night: an hour takes 15 seconds.</summary>
public sealed class DayNightCycleTests : IDisposable
{
    const float Hour = 15;

    readonly SetDataAccessor _set = Battlefield.ShippedNumbers().tryGetSetData("map-1", "set-1")!;
    readonly DayNightCycle _clock = new();
    readonly List<string> _diary = [];
    readonly World _world;

    public DayNightCycleTests()
    {
        var bus = new GameEventBus();
        bus.Register(new Judge(Note));
        _world = TestLevel.With(
            bindings =>
            {
                bindings.Bind(new GlobalInitSystems());
                bindings.Bind(bus);
            },
            new SceneObject("Clock") { Components = { _clock } });
        DayNightCycle.onMorning += NoteMorning;
        DayNightCycle.onDay += NoteDay;
        DayNightCycle.onSunset += NoteSunset;
        DayNightCycle.onNight += NoteNight;
    }

    SetTryProgressData Try => _set.progress.curren_set_try!;

    /// <summary>
    /// The phase events are static and outlive the test, so handlers left behind would go on
    /// writing into the diary of a finished test.
    /// </summary>
    public void Dispose()
    {
        DayNightCycle.onMorning -= NoteMorning;
        DayNightCycle.onDay -= NoteDay;
        DayNightCycle.onSunset -= NoteSunset;
        DayNightCycle.onNight -= NoteNight;
        _world.Dispose();
    }

    [Fact]
    public void A_new_day_is_won_at_midnight()
    {
        Start(day: 2);
        // From 05:00 to midnight are 19 hours or 285 seconds. The run lasts 300, yet the clock
        // must still stand at 00:00, so this also checks that time stops after the win.
        _world.Run(20 * Hour);
        Assert.Equal(["05:00 day", "16:00 sunset", "18:00 night", "00:00 morning", "00:00 won, DayEnded"], _diary);
        Assert.Equal(new DayTime(3, 0, 0, 0), _clock.dayTime with { S = 0 });
    }

    [Theory]
    [InlineData(0, 180)]
    [InlineData(60, 120)]
    [InlineData(200, 0)]
    public void A_skipped_day_starts_before_nightfall_and_construction_gets_the_missing_time(int played, float rest)
    {
        var ticks = new List<float>();
        _clock.timePassEvent.onTimeTick += ticks.Add;
        Start(day: 1, played, skip: true);
        _world.Run(TestLevel.Frame);
        Assert.Equal(["17:55 sunset"], _diary);
        // Five minutes of the clock take 1.25 seconds, so 1.5 seconds reach 18:00.
        _world.Run(1.5f);
        Assert.Equal(["17:55 sunset", "18:00 night"], _diary);
        // The first tick carries the unplayed part of the 180 seconds, but not less than zero: 60
        // played leave 120, and 200 leave 0. The next one is an ordinary tick of about a second.
        Assert.Equal(rest, ticks[0]);
        Assert.InRange(ticks[1], 1, 1.1f);
    }

    [Theory]
    [InlineData("07:12", "07:12 day")]
    [InlineData("15:30", "15:30 day")]
    [InlineData("17:20", "17:20 sunset")]
    // A night starts again at nightfall.
    [InlineData("19:40", "17:55 sunset")]
    public void A_day_continues_at_the_hour_at_which_it_was_left(string hour, string told)
    {
        var time = TimeOnly.Parse(hour, CultureInfo.InvariantCulture);
        (Try.day_clock, Try.day_time) = (time.Hour * 3600 + time.Minute * 60, 30);
        for (var visit = 0; visit < 10; visit++)
        {
            // A time after 17:55 is cut back to it: 19:40 is 70800 seconds and becomes 64500.
            var before = Math.Min(Try.day_clock, (17 * 60 + 55) * 60);
            Start(day: 4, Try.day_time);
            Assert.Equal((4, before), (_clock.dayTime.D, (int)_clock.dayTime.ToSec(ignoreDays: true)));
            _world.Run(0.1f);
            _clock.SaveState();
            // A run of 0.1 seconds moves the clock by about 24 seconds. Even ten visits in a row
            // add just four minutes or so, too few to reach the next phase, so a single diary line
            // is expected.
            Assert.InRange(Try.day_clock, before + 1, before + 40);
        }
        Assert.Equal(told, string.Join(", ", _diary));
    }

    [Fact]
    public void Later_sets_have_longer_days_and_shorter_nights()
    {
        // The usual speed is 240 clock seconds per second. A multiplier of 1.1 gives 228 by day, 5
        // percent less, and 264 by night, 10 percent more.
        Start(difficulty: 1.1f);
        _world.Run(10);
        // The first frame still counts as night.
        Assert.Equal(5 * 3600 + 10 * 228, _clock.dayTime.ToSec(ignoreDays: true), tolerance: 1);
        _clock.dayTime = new DayTime(0, 18, 0, 0);
        _world.Run(TestLevel.Frame);
        var nightfall = _clock.dayTime.ToSec(ignoreDays: true);
        _world.Run(10);
        Assert.Equal(10 * 264, _clock.dayTime.ToSec(ignoreDays: true) - nightfall, tolerance: 1);
    }

    [Fact]
    public void The_clock_still_runs_by_day_in_the_hardest_set()
    {
        Start(difficulty: 4);
        _world.Run(10);
        // A further straight fall of the day speed would end below zero at 4, so the clock is
        // expected to keep about 60 clock seconds per second.
        Assert.InRange(_clock.dayTime.ToSec(ignoreDays: true), 5 * 3600 + 10 * 60, 5 * 3600 + 10 * 60 + 20);
    }

    [Fact]
    public void Time_does_not_pass_in_a_paused_game_or_with_a_stopped_clock()
    {
        Start();
        _world.Time.Hold(this);
        _world.Run(5);
        _world.Time.Release(this);
        _clock.SetTick(0);
        _world.Run(5);
        Assert.Equal(5, _clock.dayTime.ToHours(ignoreDays: true), tolerance: 0.01);
        Assert.Equal(0, _clock.timePassEvent.timePassFromLevelStart);
    }

    [Fact]
    public void All_listeners_receive_nightfall_even_if_one_fails()
    {
        using var log = new LogRecord();
        // The handler from the constructor comes first, then the failing one, then the one that
        // must still be told.
        Action[] listeners = [static () => throw new InvalidOperationException(), () => Note("all told")];
        foreach (var listener in listeners) DayNightCycle.onNight += listener;
        Start();
        _clock.dayTime = new DayTime(0, 18, 0, 0);
        _world.Run(TestLevel.Frame);
        foreach (var listener in listeners) DayNightCycle.onNight -= listener;
        Assert.Equal(["18:00 night", "18:00 all told"], _diary[^2..]);
        Assert.Contains("Exception in one of listeners while invoking phase change of DayNightCycle", log.Errors);
    }

    [Theory]
    [InlineData("2, 23, 59, 59.7", "0, 0, 0, 0.5", "3, 0, 0, 0.2")]
    [InlineData("0, 12, 45, 50", "1, 13, 30, 20", "2, 2, 16, 10")]
    public void Times_can_be_added_and_subtracted(string a, string b, string sum)
    {
        Assert.Equal(Parse(sum).ToSec(false), (Parse(a) + Parse(b)).ToSec(false), tolerance: 0.05);
        Assert.Equal(Parse(a).ToSec(false), (Parse(sum) - Parse(b)).ToSec(false), tolerance: 0.05);

        static DayTime Parse(string text) => text.Split(", ") is [var d, var h, var m, var s]
            ? new(int.Parse(d), int.Parse(h), int.Parse(m), float.Parse(s, CultureInfo.InvariantCulture))
            : default;
    }

    /// <summary>
    /// Leaves day_clock alone, which lets a test choose the hour at which the day continues.
    /// </summary>
    void Start(int day = 0, int played = 0, bool skip = false, float difficulty = 1)
    {
        (Try.day_num, Try.skip_day, Try.difficultyMultiplier) = (day, skip, difficulty);
        _clock.PerformInit(new LevelStart(null!, null!, _set, new DayArgs(day, played, 180, 180) { setTry = Try }));
    }

    void NoteMorning() => Note("morning");
    void NoteDay() => Note("day");
    void NoteSunset() => Note("sunset");
    void NoteNight() => Note("night");
    void Note(string what) => _diary.Add($"{_clock.dayTime.H:00}:{_clock.dayTime.M:00} {what}");

    sealed class Judge(Action<string> note) : IHears<WinRulePassedEvent>
    {
        public void OnEvent(WinRulePassedEvent win) => note($"won, {win.winType}");
    }
}
