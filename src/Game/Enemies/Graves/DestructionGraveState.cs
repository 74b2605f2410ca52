namespace Fenholt.Enemies;

public sealed class DestructionGraveState : State
{
    public SceneObject rootObject = null!;
    public GraveAnimationController graveAnimationController = null!;
    public AudioSource destructionAudioSource = null!;
    public float disableDelay;

    public override void RunOnStart()
    {
        Delay(disableDelay, () => rootObject.SetActive(false));
        graveAnimationController.StartDestruction();
        destructionAudioSource.Play();
    }

    public override State? RunCurrentState() => this;
}
