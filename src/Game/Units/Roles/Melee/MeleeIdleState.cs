namespace Fenholt.Units;

/// <summary>
/// What a unit with a hand weapon does next, when its trade offers nothing: it holds a line to which it was sent,
/// leaves the squad to fight for it, seeks its enemies behind the walls or runs there.
/// </summary>
public abstract class MeleeIdleState : StateIdle
{
    protected MeleeIdleState() => timeToAttackInGroup = 2;

    public MeleeAttackState attackState = null!;
    public MeleeSeekState seekState = null!;
    public MeleeAttackInGroupState attackInGroupState = null!;
    public State fleeState = null!;

    /// <summary>Reaches the places where units work.</summary>
    public SpotRange spot = null!;

    /// <summary>Reaches enemies and walls.</summary>
    public SpotRange greatSpot = null!;

    [Inject(Optional = true)] DayNightCycle? _cycle = null;

    public override void RunOnStart()
    {
        base.RunOnStart();
        recruit.DefaultVisibility();
    }

    public override State? RunCurrentState()
    {
        HoldLine(spot);
        if (GoForGood(spot) is { } way) return way;
        if (!greatSpot.Contains<Enemy>()) return WhileAway();
        if (recruit.Occupied) return FightForHero(greatSpot, attackInGroupState);
        if (!recruit.InDungeon && !greatSpot.Contains<DefenceLine>()) return RunHome();
        return recruit.IgnoreEnemies ? this : seekState;
    }

    public virtual State TrySetWork(InteractionZone zone, State returnState, State elseState) =>
        recruit.TrySetWork(zone, returnState, elseState);

    protected virtual State RunHome()
    {
        // By day somebody has sent it out there, and would look for it in vain. Whoever still has work to go to turns up there.
        if (_cycle is { IsDark: false } && recruit is { stateData: not null, DefendingWalls: false, HasWorkZone: false })
            Aside.Say(this, Phrase.Of("hero.pigs-run-home"));
        return fleeState;
    }
}
