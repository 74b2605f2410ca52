namespace Fenholt.Enemies;

/// <summary>Walks to the town, leaps at what is in its way, and stops at what it can reach.</summary>
public sealed class ZombieWalkState : EnemyMeleeWalk
{
    public ZombieSpotState spotState = null!;
    public ZombieJumpState? jumpState;
    public Swift swift = null!;
    public LightWeightSpotRange spot = null!;
    public LightWeightSpotRange jumpSpot = null!;
    public ZombieAnimatorControllerNew anim = null!;

    readonly JumpUrge _urge = new();

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle)
        {
            movement.FullStop();
            swift.KillRapidMove();
            anim.UnJump();
            _urge.Forget();
            return spotState;
        }
        if (!_urge.IsRipe(jumpSpot, movement, anim, swift) || jumpState is null) return base.RunCurrentState();
        movement.FullStop();
        _urge.Forget();
        return jumpState;
    }
}
