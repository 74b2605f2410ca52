namespace Fenholt.Enemies;

/// <summary>Runs for the town until something is before it.</summary>
public sealed class ExpSpiderWalkState : EnemyMeleeWalk
{
    public required ExpSpiderJumpState jumpState;
    public required LightWeightSpotRange spot;

    public override State? RunCurrentState() => spot.CollidedWithObstacle ? jumpState : base.RunCurrentState();
}
