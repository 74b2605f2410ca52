/*
 * Chooses at once between attackState, if spot is touched, and walkState, and does not return
 * itself.
 */
namespace Fenholt.Enemies;

public abstract class EnemyMeleeIdle : State
{
    public required EnemyMeleeWalk walkState;
    public required EnemyStrike attackState;
    public required LightWeightSpotRange spot;

    public override State? RunCurrentState() => spot.CollidedWithObstacle ? attackState : walkState;
}
