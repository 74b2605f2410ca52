namespace Fenholt.Enemies;

public sealed class ZombieIdleState : State
{
    public EnemyMeleeWalk walkState = null!;
    public LightWeightSpotRange spot = null!;
    public Swift swift = null!;

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle) swift.KillRapidMove();
        return walkState;
    }
}
