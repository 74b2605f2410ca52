namespace Fenholt.Enemies;

public sealed class EnemyMeleeRest : RestAfterBlow
{
    public EnemyMeleeAttack attackState = null!;
    public EnemyMeleeIdle idleState = null!;
    public LightWeightSpotRange spot = null!;

    protected override MeleeAttack Weapon => attackState.Attack;
    protected override State Next => spot.CollidedWithObstacle ? attackState : idleState;
}
