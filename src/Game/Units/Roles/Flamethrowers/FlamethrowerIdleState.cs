namespace Fenholt.Units;

/// <summary>Looks for something to burn; without oil, for a place to fill the tank.</summary>
public sealed class FlamethrowerIdleState : StateIdle
{
    const float _TIME_TO_ATTACK_IN_GROUP = 4;

    public State _spotState = null!;
    public State _fleeState = null!;
    public State _sightInGroupState = null!;
    public State outofFuelState = null!;
    public FlamethrowerObject pyro = null!;
    public Flamethrower_FuelContainer _fuelContainer = null!;

    /// <summary>As far as the flame goes.</summary>
    public LightWeightSpotRange spot = null!;
    public LightWeightSpotRange _sightSpot = null!;

    /// <summary>Reaches the places to which it is sent.</summary>
    public LightWeightSpotRange closeSpot = null!;

    double _restsSince;

    public override void RunOnStart()
    {
        base.RunOnStart();
        _restsSince = World.Time.Now;
    }

    public override State? RunCurrentState()
    {
        if (IsFree && pyro.interactionZone is DefenceStackInteractionZone line && closeSpot.Holds(line) && !line.Stacking.Contains(pyro))
            pyro.AddToStacking(line.Stacking);
        if (GoForGood(closeSpot) is { } way) return way;
        if (_fuelContainer.Empty) return _fuelContainer.Reloading ? this : outofFuelState;
        if (!_sightSpot.Get<Enemy>(out var enemy)) return WhileAway();
        if (pyro.Occupied) return World.Time.Now - _restsSince >= _TIME_TO_ATTACK_IN_GROUP ? LeaveSquadFor(enemy) : this;
        return pyro.InDungeon || spot.Contains<IBurnable>() || _sightSpot.Contains<DefenceLine>() ? _spotState : _fleeState;
    }

    State LeaveSquadFor(Enemy enemy)
    {
        pyro.recruitmentSystem?.Release(pyro);
        pyro.SetDestination(enemy.Transform);
        return _sightInGroupState;
    }
}
