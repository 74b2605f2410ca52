using Fenholt.Characters.Enemies.Melee.States;
using Fenholt.Level;

namespace Fenholt.Characters.Enemies.Melee.Zombies.States;

public sealed class ZombieIdleState : EnemyMeleeIdle
{
    public Swift swift = null!;

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle) swift.KillRapidMove();
        return walkState;
    }
}
