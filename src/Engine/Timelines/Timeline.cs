using System.Collections;

namespace Fenholt.Engine;

/// <summary>The events of a scripted scene.</summary>
/// <param name="duration">In seconds.</param>
public sealed class Timeline(float duration) : IEnumerable<TimelineTrack>
{
    readonly List<TimelineTrack> _tracks = [];

    public float Duration => duration;

    public void Add(TimelineTrack track) => _tracks.Add(track);

    public IEnumerator<TimelineTrack> GetEnumerator() => _tracks.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

public abstract class TimelineTrack
{
    /// <summary>Called when time has passed. The first call comes from a time before 0, so that events at 0 happen too.</summary>
    protected internal abstract void Move(float from, float to);

    /// <summary>Called when the scene is over or was stopped early.</summary>
    protected internal virtual void End() { }
}

/// <summary>Keeps an object active during a period, and inactive otherwise.</summary>
public sealed class ActivationTrack(SceneObject target, float from, float until) : TimelineTrack
{
    protected internal override void Move(float before, float now) => target.SetActive(now >= from && now < until);
    protected internal override void End() => target.SetActive(false);
}

/// <summary>Calls a function at a given time.</summary>
public sealed class SignalTrack(float at, Action signal) : TimelineTrack
{
    protected internal override void Move(float before, float now)
    {
        if (before < at && now >= at) signal();
    }
}
