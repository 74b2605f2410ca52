namespace Fenholt.Story;

/// <summary>Switches components on for the time of a scripted scene, or off.</summary>
public sealed class OnDirectorEventComponentsActivator : PlayableDirectorEventsUser
{
    public Component[] _components = [];
    public bool _disabledOnPlay;
    public bool _changeStateOnPlay = true, _changeStateOnStop = true;

    public override void OnPlayableDirectorStarted()
    {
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
