namespace Fenholt.Enemies;

public sealed class SpiderMotherSpotState : State
{
    public SpiderMotherAttackState attackState = null!;
    public SpiderMotherIdleState idleState = null!;
    public LightWeightSpotRange closeSpot = null!;

    public override State? RunCurrentState() => closeSpot.CollidedWithObstacle ? attackState : idleState;
}
