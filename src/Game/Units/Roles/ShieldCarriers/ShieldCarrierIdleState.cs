namespace Fenholt.Units;

/// <summary>Meets enemies before they reach the others. Takes a short walk now and then in peace.</summary>
public sealed class ShieldCarrierIdleState : StateIdle
{
    const float ShortestRest = 8;
    const float FarOutside = 8;

    public required ShieldCarrierDefenceState defenceState;
    public required ShieldCarrierSearchForDefenceState _searchForDefenceState;
    public required ShieldCarrierIdleWalkState idleWalkState;
    public required ShieldCarrierFleeState fleeState;
    public required ShieldCarrier shieldCarrier;

    /// <summary>Finds enemies in reach of the shield, and work zones.</summary>
    public required SpotRange spot;
    public required SpotRange greatSpot;
    public float maxTimeToIdleWalk;

    float _rest;
    double _strollsAt;

    public override void RunOnStart()
    {
        base.RunOnStart();
        _rest = World.Random.Range(ShortestRest, maxTimeToIdleWalk);
        _strollsAt = World.Time.Now + _rest;
    }

    public override State? RunCurrentState()
    {
        if (GoForGood(spot) is { } way) return way;
        HoldLine(spot);
        if (shieldCarrier is { HasShield: false, DefendingWalls: false, WaitForOrder: false }) shieldCarrier.DefenceWalls();
        if (!greatSpot.Contains<Enemy>()) return Rest();
        if (recruit.Occupied) return FightForHero(greatSpot, _searchForDefenceState);
        if (shieldCarrier.HasShield && spot.Contains<Enemy>()) return defenceState;
        if (gameManager.IsOutside(recruit, by: FarOutside)) return fleeState;
        StepUp();
        return this;
    }

    State Rest()
    {
        StepUp();
        if (recruit.Occupied || recruit.DefendingWalls || recruit.WaitForOrder) _strollsAt = World.Time.Now + _rest;
        else if (World.Time.Now >= _strollsAt) return idleWalkState;
        return WhileAway();
    }

    // Needed when the carrier in front of the wall has died or lost its shield.
    void StepUp()
    {
        if (shieldCarrier is { Occupied: false, IsMisplaced: true }) shieldCarrier.AddToStacking(shieldCarrier.Stacking!);
    }
}
