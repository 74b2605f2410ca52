/*
 * Chooses the next state by a fixed order of checks: a way to go, then fuel, then field work or
 * rest if no enemy is in sight, and last the fight, beside the hero or at the wall.
 */
namespace Fenholt.Units;

/// <summary>Looks for enemies to burn, or for a refill when the tank is empty.</summary>
public sealed class FlamethrowerIdleState : StateIdle
{
    public required State _spotState;
    public required State _fleeState;
    public required State _sightInGroupState;
    public required State outofFuelState;
    public required State _fieldState;
    public required FlamethrowerObject pyro;
    public required Flamethrower_FuelContainer _fuelContainer;

    /// <summary>Finds targets within reach of the flame.</summary>
    public required LightWeightSpotRange spot;
    public required LightWeightSpotRange _sightSpot;

    /// <summary>Finds work zones.</summary>
    public required LightWeightSpotRange closeSpot;

    public override State? RunCurrentState()
    {
        HoldLine(closeSpot);
        if (GoForGood(closeSpot) is { } way) return way;
        // During a refill it stays here, because the out-of-fuel state would return at once.
        if (_fuelContainer.Empty) return _fuelContainer.Reloading ? this : outofFuelState;
        if (!_sightSpot.Contains<Enemy>())
            return IsFree && recruit.WorkZone is FlowerInteractableZone field && closeSpot.Holds(field)
                ? recruit.TrySetWork(field, _fieldState, this)
                : WhileAway();
        if (pyro.Occupied) return FightForHero(_sightSpot, _sightInGroupState);
        // On its own outside a dungeon, it fights only with a target in reach or a defence line in
        // sight.
        return pyro.InDungeon || spot.Contains<IBurnable>() || _sightSpot.Contains<DefenceLine>() ? _spotState : _fleeState;
    }
}
