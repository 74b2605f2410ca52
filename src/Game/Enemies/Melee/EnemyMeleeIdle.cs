namespace Fenholt.Enemies;

public abstract class EnemyMeleeIdle : State
{
    public EnemyMeleeWalk walkState = null!;
    public EnemyStrike attackState = null!;
    public LightWeightSpotRange spot = null!;

    public override State? RunCurrentState() => spot.CollidedWithObstacle ? attackState : walkState;
}
