namespace Fenholt.Units;

public class CrossBowManAnimationControllerNew : RecruitRangedAnimationController, IIdleAnimations
{
    const int Variations = 2;
    const int None = -1;

    public void PlayIdleVariation(int number) => anim.SetInt("IdleNumber", number);
    public void StopIdleAnimation() => PlayIdleVariation(None);
    public void PlayRandomIdleAnimation() => PlayIdleVariation(World.Random.Range(0, Variations));
    public void Sit() => anim.SetTrigger("Sit");
    public void Aim(bool value) => anim.SetBool("Aim", value);

    /// <summary>How much a blow shakes him.</summary>
    public void SetStandingWeigth(float weight) => anim.SetLayerWeight(anim.LayerIndex("Hurt"), weight);
}
