namespace Fenholt.Units;

public class ArcherAnimationController : RecruitRangedAnimationController, IIdleAnimations
{
    const int Variations = 3;
    const int None = -1;

    public void PlayIdleVariation(int number) => anim.SetInt("IdleNumber", number);
    public void StopIdleAnimation() => PlayIdleVariation(None);
    public void Sit() => anim.SetTrigger("Sit");

    public void PlayRandomIdleAnimation() => PlayIdleVariation(World.Random.Range(0, Variations));
}
