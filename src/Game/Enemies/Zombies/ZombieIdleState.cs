/*
 * Leads to walkState on every run, after ending any rapid move if spot reports an obstacle.
 */
namespace Fenholt.Enemies;

public sealed class ZombieIdleState : State
{
    public required EnemyMeleeWalk walkState;
    public required LightWeightSpotRange spot;
    public required Swift swift;

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle) swift.KillRapidMove();
        return walkState;
    }
}
