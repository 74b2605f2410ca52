namespace Fenholt.Enemies;

/// <summary>Spits from afar at whatever comes into its range.</summary>
public class ZombieSpiderSpitter : Enemy
{
    public required ZombieSpiderAnimationControllerNew spiderAnimator;

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        spiderAnimator.ResetAnimator();
    }
}
