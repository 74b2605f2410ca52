namespace Fenholt.Enemies;

/// <summary>Runs to the town until a target is in its way.</summary>
public sealed class ExpSpiderWalkState : EnemyMeleeWalk
{
    public required ExpSpiderJumpState jumpState;
    public required LightWeightSpotRange spot;

    public override State? RunCurrentState() => spot.CollidedWithObstacle ? jumpState : base.RunCurrentState();
}
