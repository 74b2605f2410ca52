namespace Fenholt.Enemies;

/// <summary>Flies at its prey and strikes as it arrives.</summary>
public sealed class ZombieJumpState : State
{
    const float JumpTime = 2.5f;

    public ZombieAttackState attackState = null!;
    public ZombieIdleState idleState = null!;
    public float jumpPower;
    public ZombieAnimatorControllerNew anim = null!;
    public Swift swift = null!;

    /// <summary>Tells whether the way ahead is still blocked.</summary>
    public LightWeightSpotRange swiftSensor = null!;
    public LightWeightSpotRange spot = null!;
    public MeleeAttack attack = null!;

    public override void RunOnStart()
    {
        anim.Jump();
        swift.RapidMove(jumpPower, JumpTime, Ease.OutSine, spot);
    }

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle)
        {
            attack.AttackWithBoxCast();
            return attackState;
        }
        return swiftSensor.CollidedWithObstacle ? this : idleState;
    }
}
