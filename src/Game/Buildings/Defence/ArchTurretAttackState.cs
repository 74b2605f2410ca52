/*
 * Starts a shot if there is a target, otherwise stops the animation, and returns the idle state in
 * both cases, so that the target is chosen anew before this state runs again.
 */
namespace Fenholt.Buildings;

/// <summary>Draws the bow at the chosen enemy. The clip releases the arrow.</summary>
public sealed class ArchTurretAttackState : State
{
    public ArcherTurretIdleState idleState = null!;
    public required RangedAttack rangedAttack;
    public TurretOnEnemyRot? frontCheck;
    public required RecruitRangedAnimationController animController;

    public override State? RunCurrentState()
    {
        if (rangedAttack.HasTarget)
        {
            frontCheck?.Check(rangedAttack.GetTarget()!);
            animController.Shoot(rangedAttack.stats?.attackSpeed ?? 1);
        }
        else animController.StopShoot();
        return idleState;
    }
}
