namespace Fenholt.Buildings;

/// <summary>Chooses the most important enemy in sight, and of equals the nearest.</summary>
public sealed class ArcherTurretIdleState : State
{
    public ArchTurretAttackState shootState = null!;
    public LightWeightSpotRange spot = null!;
    public RangedAttack ranged = null!;
    public RecruitRangedAnimationController animationController = null!;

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
