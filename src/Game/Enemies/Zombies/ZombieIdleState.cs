namespace Fenholt.Enemies;

public sealed class ZombieIdleState : EnemyMeleeIdle
{
    public Swift swift = null!;

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle) swift.KillRapidMove();
        return walkState;
    }
}
