using System.Collections;

namespace Fenholt.Engine;

/// <summary>What happens when in a scripted scene.</summary>
/// <param name="duration">Seconds.</param>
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
    /// <summary>Time has passed from one moment to another; a scene begins with a moment before its first one.</summary>
    protected internal abstract void Move(float from, float to);

    /// <summary>The scene is over, or was broken off.</summary>
    protected internal virtual void End() { }
}

/// <summary>Keeps an object active for a while, and inactive otherwise.</summary>
public sealed class ActivationTrack(SceneObject target, float from, float until) : TimelineTrack
{
    protected internal override void Move(float before, float now) => target.SetActive(now >= from && now < until);
    protected internal override void End() => target.SetActive(false);
}

/// <summary>Makes something happen at a moment.</summary>
public sealed class SignalTrack(float at, Action signal) : TimelineTrack
{
    protected internal override void Move(float before, float now)
    {
        if (before < at && now >= at) signal();
    }
}
