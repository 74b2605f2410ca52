/*
 * Names the idle state as the one that follows the rest.
 */
namespace Fenholt.Enemies;

public abstract class EnemyRangedRestState : EnemyRest
{
    public EnemyRangedIdleState idleState = null!;

    protected override State Next => idleState;
}
