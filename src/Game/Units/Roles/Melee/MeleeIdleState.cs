namespace Fenholt.Units;

/// <summary>
/// The next step of a melee unit without work: it joins the line to which it was sent,
/// leaves the squad to fight, fights behind the wall or flees there.
/// </summary>
public abstract class MeleeIdleState : StateIdle
{
    protected MeleeIdleState() => timeToAttackInGroup = 2;

    public MeleeAttackState attackState = null!;
    public MeleeSeekState seekState = null!;
    public MeleeAttackInGroupState attackInGroupState = null!;
    public State fleeState = null!;

    /// <summary>Finds work zones.</summary>
    public SpotRange spot = null!;

    /// <summary>Finds enemies and defence lines.</summary>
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
        // By day, tells the player that a pig leaves the place to which he has sent it. A pig with work is left out, because it returns by itself.
        if (_cycle is { IsDark: false } && recruit is { stateData: not null, DefendingWalls: false, HasWorkZone: false })
            Aside.Say(this, Phrase.Of("hero.pigs-run-home"));
        return fleeState;
    }
}
