using Fenholt.Level;

namespace Fenholt.Characters.Enemies.Ranged.States;

public class EnemyRangedIdleState : State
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
        rangedAttack.SetTarget(spot.GetCollidedObject()?.Transform);
        return shootState;
    }
}
