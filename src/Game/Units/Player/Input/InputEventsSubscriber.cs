/*
 * Ties one shout effect and two sounds to the recruit and release events for as long as the
 * component is enabled; recruiting triggers both the effect and a sound, releasing only a sound.
 */
namespace Fenholt.Units;

/// <summary>Shows and plays the hero's shout when he calls or gives an order.</summary>
public sealed class InputEventsSubscriber : Component
{
    public required Instantiator shoutInstantiator;
    public AudioPool? goToWork;
    public AudioPool? comeToMe;
    public required AudioManager orderAudioManager;

    protected override void OnEnabled()
    {
        InputEvents.OnRecruit += shoutInstantiator.InstantiateObject;
        InputEvents.OnRelease += PlayToWorkSound;
        InputEvents.OnRecruit += PlayToMeSound;
    }

    protected override void OnDisabled()
    {
        // Delegates match by target and method, so shoutInstantiator must still be the object used
        // in OnEnabled.
        InputEvents.OnRecruit -= shoutInstantiator.InstantiateObject;
        InputEvents.OnRelease -= PlayToWorkSound;
        InputEvents.OnRecruit -= PlayToMeSound;
    }

    public void PlayToWorkSound() => orderAudioManager.PlayAudio(goToWork);
    public void PlayToMeSound() => orderAudioManager.PlayAudio(comeToMe);
}
