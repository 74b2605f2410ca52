namespace Fenholt.Enemies;

/// <summary>Starts a shot. An event of the clip fires the projectile.</summary>
public abstract class EnemyRangedShootState : State
{
    public EnemyRangedIdleState idleState = null!;
    public required EnemyRangedRestState restState;
    public required RangedAttack rangedAttack;
    public required EnemyRangedAnimationController anim;

    public override State? RunCurrentState()
    {
        if (!rangedAttack.HasTarget) return idleState;
        anim.Shoot();
        return restState;
    }
}
