namespace Fenholt.Units;

public class CrossBowManAnimationControllerNew : RecruitRangedAnimationController
{
    public void Aim(bool value) => anim.SetBool("Aim", value);

    /// <summary>Sets how strongly a hit shakes him.</summary>
    public void SetStandingWeigth(float weight) => anim.SetLayerWeight(anim.LayerIndex("Hurt"), weight);
}
