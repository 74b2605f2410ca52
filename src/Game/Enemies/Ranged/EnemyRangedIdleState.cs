/*
 * Decides between walking on and shooting: if the spot range reports something, the enemy stops,
 * turns towards it and sets it as the target, which the shoot state needs before it fires.
 */
namespace Fenholt.Enemies;

public abstract class EnemyRangedIdleState : State
{
    public required EnemyRangedShootState shootState;
    public required EnemyRangedWalkState walkState;
    public required LightWeightSpotRange spot;
    public required Movement movement;
    public required RangedAttack rangedAttack;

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
