namespace Fenholt.Actors;

/// <summary>
/// A single countdown on its owner. Once started, it ignores further starts until it is stopped or restarted, even if the deactivation of its owner
/// has ended it.
/// </summary>
public sealed class CoroutineTimer
{
    readonly Component _owner;
    readonly float _time;
    Action? _callback;
    Routine? _running;
    bool _wasStarted;

    public CoroutineTimer(Component owner, float time = 0, Action? callback = null)
    {
        _owner = owner;
        _time = time;
        _callback = callback;
    }

    public bool TimeOver { get; private set; }

    public void Start() => Start(_time);

    public void Start(float time)
    {
        if (_wasStarted) return;
        Stop();
        if (_owner.IsActiveAndEnabled) _running = _owner.StartRoutine(Count(time));
    }

    public void StartWithAction(Action callback) => StartWithAction(_time, callback);

    public void StartWithAction(float time, Action callback)
    {
        if (_wasStarted) return;
        _callback = callback;
        Start(time);
    }

    public void Stop()
    {
        if (_running is null) return;
        _running.Stop();
        _running = null;
        _wasStarted = false;
    }

    public void Restart() => Restart(_time);

    public void Restart(float time)
    {
        Stop();
        TimeOver = false;
        _wasStarted = false;
        Start(time);
    }

    IEnumerator<Wait> Count(float time)
    {
        _wasStarted = true;
        yield return Wait.Seconds(time);
        TimeOver = true;
        _callback?.Invoke();
    }
}
