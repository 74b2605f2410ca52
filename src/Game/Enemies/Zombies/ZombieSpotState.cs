/*
 * Chooses between attacking and idling by what zombieSpot touches. ZombieAttackState calls
 * CalculateDirection on entry and returns here after its pause.
 */
namespace Fenholt.Enemies;

/// <summary>Checks for targets ahead. A running zombie hits them at once.</summary>
public sealed class ZombieSpotState : State
{
    public required Movement zombieMovement;
    public required LightWeightSpotRange zombieSpot;
    public ZombieAttackState attackState = null!;
    public ZombieIdleState idleState = null!;
    public required ZombieAnimatorControllerNew anim;
    public required MeleeAttack meleeAttack;
    public Swift? zombieSwift;

    public override State? RunCurrentState()
    {
        // Comes before the check of zombieSpot, so a running zombie strikes even if it then goes
        // idle.
        if (anim.GetBool("Run")) meleeAttack.AttackWithBoxCast();
        if (!zombieSpot.CollidedWithObstacle) return idleState;
        zombieSwift?.KillRapidMove();
        return attackState;
    }

    public void CalculateDirection()
    {
        // Without an obstacle the zombie keeps facing the same way.
        if (zombieSpot.GetCollidedObject() is not { } obstacle) return;
        if (obstacle.Transform.Position.X > zombieMovement.Position.X) zombieMovement.RotateRight();
        else zombieMovement.RotateLeft();
    }
}
