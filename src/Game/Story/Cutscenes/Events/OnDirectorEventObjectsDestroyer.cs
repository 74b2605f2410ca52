namespace Fenholt.Story;

/// <summary>Destroys objects that are only needed for a cutscene.</summary>
public sealed class OnDirectorEventObjectsDestroyer : PlayableDirectorEventsUser
{
    public SceneObject[] _objects = [];
    public bool _destroyOnPlay;
    public bool _destroyOnStop = true;
    public float _destroyDelay = 1;

    public override void OnPlayableDirectorStarted()
    {
        if (_destroyOnPlay) StartRoutine(Destroy(_destroyDelay));
    }

    public override void OnPlayableDirectorStopped()
    {
        // The cutscene also ends with its level.
        if (_destroyOnStop && !IsDestroyed) StartRoutine(Destroy(_destroyDelay));
    }

    IEnumerator<Wait> Destroy(float delay)
    {
        yield return Wait.Seconds(delay);
        foreach (var spent in _objects) spent.Destroy();
    }
}
