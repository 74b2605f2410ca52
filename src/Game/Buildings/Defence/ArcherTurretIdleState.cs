namespace Fenholt.Buildings;

/// <summary>Chooses the most important enemy in sight, and of equals the nearest.</summary>
public sealed class ArcherTurretIdleState : State
{
    const int Unimportant = -100;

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
        ranged.SetTarget((MostImportant() ?? Nearest())?.Transform);
        return shootState;
    }

    Enemy? MostImportant()
    {
        var best = Unimportant;
        foreach (var enemy in _enemies)
            if (enemy.ShootingPriority is { } rank && rank.Priority > best)
                best = rank.Priority;
        return best == Unimportant ? null : Nearest(best);
    }

    Enemy? Nearest(int? priority = null)
    {
        Enemy? nearest = null;
        foreach (var enemy in _enemies)
            if ((priority is null || enemy.ShootingPriority?.Priority == priority) && (nearest is null || DistanceTo(enemy) < DistanceTo(nearest)))
                nearest = enemy;
        return nearest;
    }

    float DistanceTo(Enemy enemy) => Vector3.DistanceSquared(ranged.Position, enemy.Position);
}
