namespace Fenholt.Enemies;

public sealed class MiniSpiderIdleState : EnemyMeleeIdle;

/// <summary>Its way is chosen by whoever leads it.</summary>
public sealed class MiniSpiderWalkState : EnemyMeleeWalk
{
    public MiniSpiderIdleState idleState = null!;
    public required LightWeightSpotRange spot;

    public override void RunOnStart() { }

    public override State? RunCurrentState()
    {
        if (!spot.CollidedWithObstacle) return this;
        movement.FullStop();
        return idleState;
    }
}

/// <summary>Gathers itself; the bite falls when it is ready, if the prey is still there.</summary>
public sealed class MiniSpiderAttackState : EnemyStrike
{
    public required MiniSpiderSpotState spotState;

    /// <summary>Seconds from the first twitch to the bite.</summary>
    public float intervalOffset;

    readonly Timer _timer = new();

    public override void RunOnStart()
    {
        anim.Attack();
        _timer.Restart();
    }

    public override State? RunCurrentState()
    {
        _timer.Evaluate(World.Time.Delta);
        return _timer.ElapsedTime < intervalOffset ? this : spotState;
    }
}

public sealed class MiniSpiderSpotState : State
{
    public required LightWeightSpotRange spot;
    public MiniSpiderIdleState idleState = null!;
    public required MeleeAttack meleeAttack;

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle) meleeAttack.AttackWithBoxCast();
        return idleState;
    }
}
