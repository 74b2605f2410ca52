namespace Fenholt.Enemies;

/// <summary>Runs for the town until something is before it.</summary>
public sealed class ExpSpiderWalkState : EnemyMeleeWalk
{
    public ExpSpiderJumpState jumpState = null!;
    public LightWeightSpotRange spot = null!;

    public override State? RunCurrentState() => spot.CollidedWithObstacle ? jumpState : base.RunCurrentState();
}
