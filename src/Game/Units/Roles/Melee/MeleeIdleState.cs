namespace Fenholt.Units;

/// <summary>
/// What a unit with a hand weapon does next, when its trade offers nothing: it holds a line to which it was sent,
/// leaves the squad to fight for it, seeks its enemies behind the walls or runs there.
/// </summary>
public abstract class MeleeIdleState : StateIdle
{
    const float _TIME_TO_ATTACK_IN_GROUP = 2;

    public MeleeAttackState attackState = null!;
    public MeleeSeekState seekState = null!;
    public MeleeAttackInGroupState attackInGroupState = null!;
    public State fleeState = null!;

    /// <summary>Reaches the places where units work.</summary>
    public SpotRange spot = null!;

    /// <summary>Reaches enemies and walls.</summary>
    public SpotRange greatSpot = null!;

    double _restsSince;

    public override void RunOnStart()
    {
        base.RunOnStart();
        recruit.DefaultVisibility();
        _restsSince = World.Time.Now;
    }

    public override State? RunCurrentState()
    {
        if (IsFree && recruit.interactionZone is DefenceStackInteractionZone line && spot.Holds(line)) Join(line);
        if (GoForGood(spot) is { } way) return way;
        if (!greatSpot.Get<Enemy>(out var enemy)) return WhileAway();
        if (recruit.Occupied) return World.Time.Now - _restsSince >= _TIME_TO_ATTACK_IN_GROUP ? LeaveSquadFor(enemy) : this;
        if (!recruit.InDungeon && !greatSpot.Contains<DefenceLine>()) return fleeState;
        return recruit.IgnoreEnemies ? this : seekState;
    }

    public virtual State TrySetWork(InteractionZone zone, State returnState, State elseState) =>
        recruit.TrySetWork(zone, returnState, elseState);

    void Join(DefenceStackInteractionZone line)
    {
        if (!line.Stacking.Contains(recruit)) line.Stacking.TryAddToBack(recruit, StackingPosition.Front, doSort: true);
    }

    State LeaveSquadFor(Enemy enemy)
    {
        recruit.recruitmentSystem?.Release(recruit);
        recruit.SetDestination(enemy.Transform);
        return attackInGroupState;
    }
}
