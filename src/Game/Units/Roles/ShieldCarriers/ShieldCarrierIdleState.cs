namespace Fenholt.Units;

/// <summary>Goes to meet enemies before they come to the others; in quiet hours it takes a few steps now and then.</summary>
public sealed class ShieldCarrierIdleState : StateIdle
{
    const float _TIME_TO_ATTACK_IN_GROUP = 4;
    const float ShortestRest = 8;
    const float FarOutside = 8;

    public ShieldCarrierDefenceState defenceState = null!;
    public ShieldCarrierSearchForDefenceState _searchForDefenceState = null!;
    public ShieldCarrierIdleWalkState idleWalkState = null!;
    public ShieldCarrierFleeState fleeState = null!;
    public ShieldCarrier shieldCarrier = null!;

    /// <summary>Reaches enemies that it can stop, and the places to which it is sent.</summary>
    public SpotRange spot = null!;
    public SpotRange greatSpot = null!;
    public float maxTimeToIdleWalk;

    double _restsSince;
    float _rest;

    public override void RunOnStart()
    {
        base.RunOnStart();
        _restsSince = World.Time.Now;
        _rest = World.Random.Range(ShortestRest, maxTimeToIdleWalk);
    }

    public override State? RunCurrentState()
    {
        if (GoForGood(spot) is { } way) return way;
        if (IsFree && recruit.interactionZone is DefenceStackInteractionZone line && spot.Holds(line) && !line.Stacking.Contains(recruit))
            shieldCarrier.AddToStacking(line.Stacking);
        if (!greatSpot.Contains<Enemy>()) return Rest();
        if (recruit.Occupied) return World.Time.Now - _restsSince >= _TIME_TO_ATTACK_IN_GROUP ? LeaveSquad() : this;
        if (shieldCarrier.HasShield && spot.Contains<Enemy>()) return defenceState;
        if (recruit.Position.X - gameManager.LastLeftBase.Position.X <= -FarOutside) return fleeState;
        StepUp();
        return this;
    }

    State Rest()
    {
        StepUp();
        if (recruit.Occupied || recruit.DefendingWalls || recruit.WaitForOrder) _restsSince = World.Time.Now;
        else if (World.Time.Now - _restsSince >= _rest) return idleWalkState;
        return WhileAway();
    }

    // The one before the wall has fallen or lost his shield.
    void StepUp()
    {
        if (shieldCarrier is { Occupied: false, IsMisplaced: true }) shieldCarrier.AddToStacking(shieldCarrier.Stacking!);
    }

    State LeaveSquad()
    {
        recruit.recruitmentSystem?.Release(recruit);
        return _searchForDefenceState;
    }
}
