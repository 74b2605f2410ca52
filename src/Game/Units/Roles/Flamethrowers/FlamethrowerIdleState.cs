namespace Fenholt.Units;

/// <summary>Looks for something to burn; without oil, for a place to fill the tank.</summary>
public sealed class FlamethrowerIdleState : StateIdle
{
    public State _spotState = null!;
    public State _fleeState = null!;
    public State _sightInGroupState = null!;
    public State outofFuelState = null!;
    public State _fieldState = null!;
    public FlamethrowerObject pyro = null!;
    public Flamethrower_FuelContainer _fuelContainer = null!;

    /// <summary>As far as the flame goes.</summary>
    public LightWeightSpotRange spot = null!;
    public LightWeightSpotRange _sightSpot = null!;

    /// <summary>Reaches the places to which it is sent.</summary>
    public LightWeightSpotRange closeSpot = null!;

    public override State? RunCurrentState()
    {
        HoldLine(closeSpot);
        if (GoForGood(closeSpot) is { } way) return way;
        if (_fuelContainer.Empty) return _fuelContainer.Reloading ? this : outofFuelState;
        if (!_sightSpot.Get<Enemy>(out var enemy))
            return IsFree && recruit.WorkZone is FlowerInteractableZone field && closeSpot.Holds(field)
                ? recruit.TrySetWork(field, _fieldState, this)
                : WhileAway();
        if (pyro.Occupied) return FightForHero(enemy, _sightInGroupState);
        return pyro.InDungeon || spot.Contains<IBurnable>() || _sightSpot.Contains<DefenceLine>() ? _spotState : _fleeState;
    }
}
