namespace Fenholt.Enemies;

/// <summary>Starts the climb; the figure stays hidden until it has taken the pose.</summary>
public sealed class EmissionAnimatorController : Component
{
    const float TimeToPose = 0.1f;

    public Animator animator = null!;
    public PictureRenderer spritesRoot = null!;
    public string emissionTriggerName = "StartEmission";

    public void StartEmission() => StartRoutine(Appear());

    IEnumerator<Wait> Appear()
    {
        spritesRoot.Enabled = false;
        animator.SetTrigger(emissionTriggerName);
        yield return Wait.Seconds(TimeToPose);
        spritesRoot.Enabled = true;
    }
}
