/*
 * Waits without a target until the spot range reports contact, then hands the chosen enemy to the
 * ranged attack and passes control to the shooting state, which returns here.
 */
namespace Fenholt.Buildings;

/// <summary>Chooses the enemy in sight with the highest priority, then the nearest.</summary>
public sealed class ArcherTurretIdleState : State
{
    public required ArchTurretAttackState shootState;
    public required LightWeightSpotRange spot;
    public required RangedAttack ranged;
    public required RecruitRangedAnimationController animationController;

    readonly List<Enemy> _enemies = [];

    public override State? RunCurrentState()
    {
        if (!spot.CollidedWithObstacle)
        {
            ranged.ClearTarget();
            animationController.StopShoot();
            return this;
        }
        spot.CollectAll(_enemies);
        // The choice may be null; the shooting state checks for a target itself.
        ranged.SetTarget(_enemies.Choose(ranged.Position)?.Transform);
        return shootState;
    }
}
