/*
 * Adds the steps passed to Evaluate while CanCount is true, and invokes the actions whose time has
 * just been reached.
 */
namespace Fenholt.Actors;

/// <summary>A stopwatch that its owner advances.</summary>
public sealed class Timer(float startTime = 0)
{
    SortedList<float, Action?>? _timedAction;

    public float ElapsedTime { get; private set; } = startTime;
    public bool CanCount { get; private set; }

    public void Start() => CanCount = true;

    public void Restart()
    {
        CanCount = true;
        ElapsedTime = 0;
    }

    public void Stop()
    {
        CanCount = false;
        ElapsedTime = 0;
    }

    /// <summary>
    /// Toggles, so a second call resumes from the same time.
    /// </summary>
    public void Pause() => CanCount = !CanCount;

    /// <summary>
    /// Each time can be used once, because SortedList.Add throws on a duplicate key.
    /// </summary>
    public void AddSpecificAction(float time, Action? action) => (_timedAction ??= []).Add(time, action);

    public void Evaluate(float value)
    {
        if (CanCount) ElapsedTime += value;
        if (_timedAction is null) return;
        for (var i = 0; i < _timedAction.Count; i++)
        {
            var due = _timedAction.GetKeyAtIndex(i);
            // With steps of 0.1, an action due at 1 runs at 1.05 but not at 1.15, which is past
            // 1.1.
            if (due <= ElapsedTime && ElapsedTime <= due + value) _timedAction.GetValueAtIndex(i)?.Invoke();
        }
    }
}
