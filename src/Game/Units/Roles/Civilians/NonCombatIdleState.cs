namespace Fenholt.Units;

/// <summary>Goes where it is sent, walks a few steps now and then, and flees when it sees enemies outside the walls.</summary>
public abstract class NonCombatIdleState : StateIdle
{
    const float OutsideWalls = 3;
    const int ShortestPause = 6, LongestPause = 20;

    public State fleeState = null!;

    /// <summary>A short walk, only by day.</summary>
    public State strollState = null!;

    /// <summary>Finds enemies in sight.</summary>
    public required SpotRange spot;

    /// <summary>Finds work zones.</summary>
    public required SpotRange closeSpot;

    DayNightCycle _dayCycle = null!;
    double _walksFrom;

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    public override void RunOnStart()
    {
        base.RunOnStart();
        RestForAWhile();
    }

    public override State? RunCurrentState()
    {
        if (GoForGood(closeSpot) is { } way) return way;
        if (!recruit.Occupied && gameManager.IsOutside(recruit, by: OutsideWalls) && spot.Contains<Enemy>()) return fleeState;
        if (MayStroll && World.Time.Now >= _walksFrom)
        {
            RestForAWhile();
            return strollState;
        }
        return WhileAway();
    }

    public virtual State TrySetWork(InteractionZone zone, State returnState, State elseState) => recruit.TrySetWork(zone, returnState, elseState);

    bool MayStroll => recruit is { Occupied: false, OnBonfire: false, HasWorkZone: false } && _dayCycle.SunTime();

    void RestForAWhile() => _walksFrom = World.Time.Now + World.Random.Range(ShortestPause, LongestPause);
}
