namespace Fenholt.Engine;

/// <summary>Acts on a component that is assigned when the scene is played. The name tells which one to assign.</summary>
public abstract class BoundTrack(string name, Type type) : TimelineTrack
{
    public string Name => name;
    public Type Type => type;

    /// <summary>If null, the track does nothing.</summary>
    public Component? Target { get; set; }
}

/// <summary>Plays states of an animator at given times: <c>new AnimatorTrack("Hero") { { 1.5f, "Jump" } }</c>.</summary>
public sealed class AnimatorTrack(string name) : BoundTrack(name, typeof(Animator)), System.Collections.IEnumerable
{
    readonly List<(float At, string State)> _plays = [];

    public void Add(float at, string state) => _plays.Add((at, state));

    protected internal override void Move(float from, float to)
    {
        if (!Target.Alive()) return;
        foreach (var (at, state) in _plays)
            if (from < at && to >= at)
                ((Animator)Target).Play(state);
    }

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => _plays.GetEnumerator();
}
