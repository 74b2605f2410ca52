namespace Fenholt.Enemies;

/// <summary>Looks what is before it; whoever it runs into gets a blow at once.</summary>
public sealed class ZombieSpotState : State
{
    public Movement zombieMovement = null!;
    public LightWeightSpotRange zombieSpot = null!;
    public ZombieAttackState attackState = null!;
    public ZombieIdleState idleState = null!;
    public ZombieAnimatorControllerNew anim = null!;
    public MeleeAttack meleeAttack = null!;
    public Swift? zombieSwift;

    public override State? RunCurrentState()
    {
        if (anim.GetBool("Run")) meleeAttack.AttackWithBoxCast();
        if (!zombieSpot.CollidedWithObstacle) return idleState;
        zombieSwift?.KillRapidMove();
        return attackState;
    }

    public void CalculateDirection()
    {
        if (zombieSpot.GetCollidedObject() is not { } obstacle) return;
        if (obstacle.Transform.Position.X > zombieMovement.Position.X) zombieMovement.RotateRight();
        else zombieMovement.RotateLeft();
    }
}
