/*
 * Shows how to read and steer the clock, how to read the town's walls and towers and the hero's
 * weapon and breath, and how to use up a limited supply. Each component gets what it needs by
 * injection and works on its own. Most buttons only log, but those of the clock and the apples
 * change the running game.
 */
using static Fenholt.Data.DataStrings;

namespace Fenholt.Developer;

/// <summary>Shows how to use the clock.</summary>
public sealed class ClockExample : Component
{
    [Inject] DayNightCycle _cycle = null!;

    /// <summary>
    /// The pace is a ratio: a current tick of 2 with a default of 0.5 is logged as 4 times the
    /// usual.
    /// </summary>
    [ButtonMethod("Log how long a day lasts")]
    public void LogDay() => Log.Info(
        $"{_cycle.DayDuration:0} s until the evening, which takes {_cycle.SunSetDuration:0} s; now {_cycle.dayTimePerPhase} of the {_cycle.CurrentPhase}, " +
        $"at {_cycle.CurrentTick / _cycle.DefaultTick:0.#} times the usual pace");

    /// <summary>
    /// One button does both, because each call switches to the other state.
    /// </summary>
    [ButtonMethod("Stop the clock, or let it go on")]
    public void Stop() => _cycle.SwitchCanEvaluate();

    [ButtonMethod("Put out the daylight")]
    public void Darken() => _cycle.DisableLight();

    [ButtonMethod("Bring the daylight back")]
    public void Brighten() => _cycle.EnableLight();
}

/// <summary>Shows how to read the buildings of the town.</summary>
public sealed class TownExample : Component
{
    [Inject] GameManager _game = null!;

    [ButtonMethod("Log what the town consists of")]
    public void LogTown()
    {
        var town = _game.structures;
        Log.Info($"{town.getBuildingsOfType(Structures.tower).Count} towers; on the left {Walls(town.leftSide)}, on the right {Walls(town.rightSide)}");
    }

    /// <summary>
    /// A side without a furthest barricade leaves the position blank instead of failing.
    /// </summary>
    static string Walls(GameManager.Structures.TownSide side) =>
        $"{side.barricadesCount} walls, the last of them at {side.getFurthestBarricade()?.Position.X:0}";
}

/// <summary>Shows how to read the hero's current values, including talents and gear.</summary>
public sealed class HeroAtWorkExample : Component
{
    [Inject] Player _player = null!;

    [ButtonMethod("Log how the hero strikes")]
    public void LogStrikes()
    {
        // The weapon is searched for below the player's object at each press, and nothing is
        // logged if there is none.
        if (_player.Object.GetBelow<PlayerMeleeAttack>() is { } weapon)
            Log.Info($"{weapon.Damage} damage, a blow every {weapon.AttackSpeed} s; {weapon.CritChance} of 100 blows do {weapon.CritDamage} % more");
    }

    [ButtonMethod("Log how long the hero's breath lasts")]
    public void LogBreath()
    {
        var breath = _player._enduranceController.EnduranceProgress;
        // The fill amount is a fraction, so 0.25 is logged as 25 %.
        Log.Info($"{breath.CurrentProgressTime:0.#} s, and he has {100 * breath.FillAmount:0} % of it");
    }
}

/// <summary>Three apples that heal the hero, one at a time.</summary>
public sealed class SnackExample : Component
{
    const int Apples = 3;
    const float Strength = 15;

    readonly ExpendableStoreObject _apples = new();

    [Inject] Player _player = null!;

    protected override void OnCreated()
    {
        // The count is -1 after the last use.
        _apples.OverwriteValue(Apples - 1);
        // The count is one less than the apples left: it starts at 2, and three uses take it to 1,
        // 0 and -1, logged as 2, 1 and 0.
        _apples.onUse += () =>
        {
            _player.Heal(Strength);
            Log.Info($"Apples left: {_apples.Count + 1}");
        };
    }

    /// <summary>
    /// Does not heal by itself; healing hangs on the event, so it happens only when the store
    /// reports a use.
    /// </summary>
    [ButtonMethod("Have the hero eat one of three apples")]
    public void Eat() => _apples.UseExpendable();
}
