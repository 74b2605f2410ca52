namespace Fenholt.Enemies;

public sealed class EnemyMeleeRest : EnemyRest
{
    public EnemyMeleeAttack attackState = null!;
    public EnemyMeleeIdle idleState = null!;
    public LightWeightSpotRange spot = null!;

    protected override float Pause => attackState.Attack.AttackInterval;
    protected override State Next => spot.CollidedWithObstacle ? attackState : idleState;
}
