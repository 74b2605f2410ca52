namespace Fenholt.Buildings;

/// <summary>Chooses the enemy with the highest priority, and the nearest of several.</summary>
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
        ranged.SetTarget(_enemies.Choose(ranged.Position)?.Transform);
        return shootState;
    }
}
