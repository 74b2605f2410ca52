/*
 * Tells EnemyRest to pause for the weapon's AttackInterval and then to attack again if spot is
 * touched, or else go idle.
 */
namespace Fenholt.Enemies;

public sealed class EnemyMeleeRest : EnemyRest
{
    public EnemyMeleeAttack attackState = null!;
    public EnemyMeleeIdle idleState = null!;
    public required LightWeightSpotRange spot;

    protected override float Pause => attackState.Attack.AttackInterval;
    protected override State Next => spot.CollidedWithObstacle ? attackState : idleState;
}
