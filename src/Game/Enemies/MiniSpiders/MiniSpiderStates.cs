namespace Fenholt.Enemies;

public sealed class MiniSpiderIdleState : EnemyMeleeIdle;

/// <summary>EnemyAIBehaviourModifier moves this spider. The state only looks for targets.</summary>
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

/// <summary>Prepares a bite. Afterwards MiniSpiderSpotState bites if the target is still in range.</summary>
public sealed class MiniSpiderAttackState : EnemyStrike
{
    public required MiniSpiderSpotState spotState;

    /// <summary>Seconds from the start of the clip to the bite.</summary>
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
