namespace Fenholt.Enemies;

/// <summary>Spits at targets from a distance.</summary>
public class ZombieSpiderSpitter : Enemy
{
    public required ZombieSpiderAnimationControllerNew spiderAnimator;

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        spiderAnimator.ResetAnimator();
    }
}
