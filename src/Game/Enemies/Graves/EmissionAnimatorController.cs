namespace Fenholt.Enemies;

/// <summary>Starts the climbing clip, and hides the figure until it has taken the clip's first pose.</summary>
public sealed class EmissionAnimatorController : Component
{
    const float TimeToPose = 0.1f;

    public required Animator animator;
    public required PictureRenderer spritesRoot;
    public string emissionTriggerName = "StartEmission";

    public void StartEmission()
    {
        spritesRoot.Enabled = false;
        animator.SetTrigger(emissionTriggerName);
        StartRoutine(ActionDelay.DelayAction(() => spritesRoot.Enabled = true, TimeToPose));
    }
}
