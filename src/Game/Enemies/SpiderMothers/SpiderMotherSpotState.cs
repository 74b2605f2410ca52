/*
 * Checks the range once more before the bite, as the target may have left it in the meantime.
 */
namespace Fenholt.Enemies;

public sealed class SpiderMotherSpotState : State
{
    public required SpiderMotherAttackState attackState;
    public SpiderMotherIdleState idleState = null!;
    public required LightWeightSpotRange closeSpot;

    public override State? RunCurrentState() => closeSpot.CollidedWithObstacle ? attackState : idleState;
}
