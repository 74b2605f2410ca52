/*
 * Sets the listed components to one state when the cutscene starts and to the opposite one when it
 * stops. Their earlier state is not remembered.
 */
namespace Fenholt.Story;

/// <summary>Enables or disables components while a cutscene plays.</summary>
public sealed class OnDirectorEventComponentsActivator : PlayableDirectorEventsUser
{
    public Component[] _components = [];
    public bool _disabledOnPlay;
    public bool _changeStateOnPlay = true, _changeStateOnStop = true;

    public override void OnPlayableDirectorStarted()
    {
        // With _disabledOnPlay true, the start passes false and the stop passes true.
        if (_changeStateOnPlay) Switch(!_disabledOnPlay);
    }

    public override void OnPlayableDirectorStopped()
    {
        if (_changeStateOnStop) Switch(_disabledOnPlay);
    }

    void Switch(bool on)
    {
        foreach (var component in _components) ComponentActiveUtility.TrySetComponentEnabled(component, on);
    }
}
