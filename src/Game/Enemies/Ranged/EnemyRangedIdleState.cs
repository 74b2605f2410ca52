namespace Fenholt.Enemies;

public abstract class EnemyRangedIdleState : State
{
    public EnemyRangedShootState shootState = null!;
    public EnemyRangedWalkState walkState = null!;
    public LightWeightSpotRange spot = null!;
    public Movement movement = null!;
    public RangedAttack rangedAttack = null!;

    public override State? RunCurrentState()
    {
        if (!spot.CollidedWithObstacle) return walkState;
        movement.FullStop();
        var prey = spot.GetCollidedObject();
        movement.RotateTowards(prey);
        rangedAttack.SetTarget(prey?.Transform);
        return shootState;
    }
}
