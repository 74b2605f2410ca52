/*
 * Passes each bob value on as the weight of an animator layer, whose index is looked up by name on
 * every call.
 */
namespace Fenholt.Enemies;

public class ZombieSpiderAnimationControllerNew : EnemyRangedAnimationController
{
    public void BodyBobValue(float value) => SetWeight("BodyBob", value);
    public void BubblesBobValue(float value) => SetWeight("BubblesBob", value);
    public void HeadBobValue(float value) => SetWeight("HeadShake", value);

    void SetWeight(string layer, float weight) => anim.SetLayerWeight(anim.LayerIndex(layer), weight);
}
