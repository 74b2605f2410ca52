namespace Fenholt.Enemies;

/// <summary>Starts a shot; the clip's release frame lets it fly.</summary>
public abstract class EnemyRangedShootState : State
{
    public EnemyRangedIdleState idleState = null!;
    public EnemyRangedRestState restState = null!;
    public RangedAttack rangedAttack = null!;
    public EnemyRangedAnimationController anim = null!;

    public override State? RunCurrentState()
    {
        if (!rangedAttack.HasTarget) return idleState;
        anim.Shoot();
        return restState;
    }
}
