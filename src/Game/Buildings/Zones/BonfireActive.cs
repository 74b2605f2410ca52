/*
 * The burning one of two states; BonfireIdle is the other, and both go by MayBurn. Entry lights
 * the fire and starts a delay of startHealTime, in which nobody is healed or seated. After it,
 * each run heals the hero and the active units in the spot and offers the units seats. Exit ends
 * the hero's healing and dismisses the sitters before the fire goes out.
 */
namespace Fenholt.Buildings;

/// <summary>The burning fire heals units nearby and calls idle pigs to its seats.</summary>
public sealed class BonfireActive : State
{
    public required Bonfire bonfire;
    public required BonfireIdle idleState;
    public required SpotRange spot;

    /// <summary>The fire goes out when this wall falls. Null: it needs no wall.</summary>
    public Building? _correspondingBarricade;

    /// <summary>Health per second.</summary>
    public float healValue;
    public float startHealTime;

    readonly List<UnitObject> _units = [];
    Player? _player;
    double _warmsFrom;

    /// <summary>
    /// A wall in construction also counts from level 1 up, so work on an existing wall does not put
    /// out the fire.
    /// </summary>
    public bool MayBurn => bonfire.IsBonfireLit &&
        (_correspondingBarricade is not { } wall || wall.state.Stands() || wall is { state: Building.State.InConstruction, level: > 0 });

    public override void RunOnStart()
    {
        _warmsFrom = World.Time.Now + startHealTime;
        bonfire.EnableFire();
    }

    public override State? RunCurrentState()
    {
        if (!MayBurn) return idleState;
        if (World.Time.Now < _warmsFrom) return this;
        WarmHero();
        spot.CollectAll(_units);
        foreach (var unit in _units)
        {
            if (!unit.IsActiveAndEnabled) continue;
            bonfire.WarmRecruit(unit);
            unit.Heal(healValue * World.Time.Delta);
        }
        return this;
    }

    public override void RunOnExit()
    {
        _player?.StopHealing();
        _player = null;
        bonfire.ResetWarming();
        bonfire.DisableFire();
    }

    void WarmHero()
    {
        // The hero is remembered so that his healing can be stopped once he is no longer found.
        if (spot.Get<Player>(out var hero)) (_player = hero).Heal(healValue * World.Time.Delta);
        else
        {
            _player?.StopHealing();
            _player = null;
        }
    }
}
