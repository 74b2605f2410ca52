/*
 * Passes control on in the same run: a fallen vampire lies down even if a target is in range,
 * otherwise it attacks or walks.
 */
namespace Fenholt.Enemies;

public sealed class VampireIdleState : State
{
    public required VampireStateLinks stateLinks;
    public required EmotionController emotions;

    public override void RunOnStart() => emotions.EmotionPlay("Calm");

    public override State? RunCurrentState()
    {
        if (stateLinks.IsDown) return stateLinks.layState;
        return stateLinks.spot.CollidedWithObstacle ? stateLinks.attackState : stateLinks.walkState;
    }
}
