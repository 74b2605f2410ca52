/*
 * Ends a grave: plays the clip and the sound, then stays in this state until rootObject is
 * switched off after disableDelay, which has to leave time for both.
 */
namespace Fenholt.Enemies;

public sealed class DestructionGraveState : State
{
    public required SceneObject rootObject;
    public GraveAnimationController graveAnimationController = null!;
    public required AudioSource destructionAudioSource;
    public float disableDelay;

    public override void RunOnStart()
    {
        Delay(disableDelay, () => rootObject.SetActive(false));
        graveAnimationController.StartDestruction();
        destructionAudioSource.Play();
    }

    public override State? RunCurrentState() => this;
}
