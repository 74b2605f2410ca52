/*
 * Starts the animation and the rapid move on entry, then decides on each run whether the jump goes
 * on, turns into an attack or ends in idling.
 */
namespace Fenholt.Enemies;

/// <summary>Jumps at its target and attacks when it arrives.</summary>
public sealed class ZombieJumpState : State
{
    const float JumpTime = 2.5f;

    public required ZombieAttackState attackState;
    public ZombieIdleState idleState = null!;
    public float jumpPower;
    public required ZombieAnimatorControllerNew anim;
    public required Swift swift;

    /// <summary>Reports whether the way ahead is still blocked.</summary>
    public required LightWeightSpotRange swiftSensor;
    public required LightWeightSpotRange spot;
    public required MeleeAttack attack;

    public override void RunOnStart()
    {
        anim.Jump();
        swift.RapidMove(jumpPower, JumpTime, Ease.OutSine, spot);
    }

    public override State? RunCurrentState()
    {
        // Checked before swiftSensor, so a target in reach ends the jump even while the way ahead
        // is still blocked.
        if (spot.CollidedWithObstacle)
        {
            attack.AttackWithBoxCast();
            return attackState;
        }
        return swiftSensor.CollidedWithObstacle ? this : idleState;
    }
}
