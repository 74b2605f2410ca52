namespace Fenholt.Enemies;

/// <summary>Walks to the town, jumps at targets in its way and stops when it can reach them.</summary>
public class ZombieWalkState : EnemyMeleeWalk
{
    public ZombieSpotState spotState = null!;
    public ZombieJumpState? jumpState;
    public Swift swift = null!;
    public LightWeightSpotRange spot = null!;
    public LightWeightSpotRange jumpSpot = null!;
    public ZombieAnimatorControllerNew anim = null!;

    readonly JumpTimer _jumpTimer = new();

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle)
        {
            swift.KillRapidMove();
            anim.UnJump();
            return Halt(spotState);
        }
        return _jumpTimer.ShouldJump(jumpSpot, movement, anim, swift) && Leap() is { } next ? Halt(next) : WalkOn();
    }

    /// <summary>Null if the zombie walks on.</summary>
    protected virtual State? Leap() => jumpState;

    protected virtual State? WalkOn() => base.RunCurrentState();

    State Halt(State next)
    {
        movement.FullStop();
        _jumpTimer.Forget();
        return next;
    }
}
