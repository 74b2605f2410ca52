namespace Fenholt.Engine;

/// <summary>
/// One row of an animator's table: what plays, and where it leads. Conditions are written as
/// <c>"Walk"</c>, <c>"!Walk"</c>, <c>"IdleNumber = 2"</c> or <c>"Speed > 0.5 &amp; Run"</c>.
/// </summary>
public sealed class AnimatorState
{
    readonly List<Transition> _transitions = [];
    readonly List<Func<AnimatorBehaviour>> _behaviours = [];
    readonly (float At, Clip Clip)[] _clips;
    readonly string _blendBy = "";
    int _blendIndex = -1, _speedIndex = -1, _paceIndex = -1, _startIndex = -1;
    int[] _drops = [];

    /// <summary>Without a clip the layer leaves the figure to the layers below.</summary>
    public AnimatorState(string name, Clip? clip = null)
    {
        Name = name;
        _clips = clip is null ? [] : [(0, clip)];
    }

    /// <summary>Mixes the two clips on either side of a float parameter's value; they stand in rising order.</summary>
    public AnimatorState(string name, string blendBy, params (float At, Clip Clip)[] clips)
    {
        Name = name;
        _blendBy = blendBy;
        _clips = clips;
    }

    /// <summary>Its transitions hold in every state that is not final.</summary>
    public static AnimatorState Any => new("") { IsAny = true };

    public string Name { get; }

    public float Speed { get; init; } = 1;

    /// <summary>A float parameter that multiplies the speed.</summary>
    public string SpeedBy { get; init; } = "";

    /// <summary>A float parameter with the figure's speed in units a second: the feet keep pace with the ground.</summary>
    public string PaceBy { get; init; } = "";

    /// <summary>A float parameter with the share of the clip to start from, so that a crowd does not breathe in time.</summary>
    public string StartBy { get; init; } = "";

    /// <summary>Triggers that mean nothing here and must not wait for the next state.</summary>
    public string[] Drops { get; init; } = [];

    /// <summary>Only a restart or a direct call leads out of it, and no trigger moves any layer meanwhile.</summary>
    public bool IsFinal { get; init; }

    internal bool IsAny { get; private init; }
    internal List<Transition> Transitions => _transitions;
    internal IReadOnlyList<Func<AnimatorBehaviour>> Behaviours => _behaviours;

    /// <param name="when">What must hold; triggers among it are taken.</param>
    /// <param name="after">The share of the clip that must have passed.</param>
    /// <param name="fade">The seconds in which the old pose gives way to the new one.</param>
    public AnimatorState To(string state, string when = "", float after = 0, float fade = 0.12f)
    {
        _transitions.Add(new Transition(state, when, after, fade));
        return this;
    }

    /// <summary>When the clip has ended.</summary>
    public AnimatorState Then(string state, float fade = 0.12f) => To(state, after: 1, fade: fade);

    /// <summary>Each animator gets its own copy.</summary>
    public AnimatorState With(Func<AnimatorBehaviour> behaviour)
    {
        _behaviours.Add(behaviour);
        return this;
    }

    public override string ToString() => Name;

    internal void Prepare(AnimatorController controller, AnimatorLayer layer)
    {
        if (_blendBy.Length > 0) _blendIndex = controller.Find(_blendBy);
        if (SpeedBy.Length > 0) _speedIndex = controller.Find(SpeedBy);
        if (PaceBy.Length > 0) _paceIndex = controller.Find(PaceBy);
        if (StartBy.Length > 0) _startIndex = controller.Find(StartBy);
        _drops = Array.ConvertAll(Drops, controller.Find);
        foreach (var transition in _transitions) transition.Prepare(controller, layer);
    }

    internal void DropTriggers(float[] taken)
    {
        foreach (var index in _drops) taken[index] = 1;
    }

    internal float StartFor(float[] values) => _startIndex < 0 ? 0 : values[_startIndex];

    /// <summary>The clips to play now and the share of the second one.</summary>
    internal (Clip? First, Clip? Second, float Share) Mix(float[] values)
    {
        if (_clips.Length == 0) return default;
        if (_blendIndex < 0) return (_clips[0].Clip, null, 0);
        var value = values[_blendIndex];
        var next = 0;
        while (next < _clips.Length && _clips[next].At <= value) next++;
        if (next == 0) return (_clips[0].Clip, null, 0);
        if (next == _clips.Length) return (_clips[^1].Clip, null, 0);
        var (from, to) = (_clips[next - 1], _clips[next]);
        return (from.Clip, to.Clip, (value - from.At) / (to.At - from.At));
    }

    internal float SpeedFor(Clip? clip, float[] values)
    {
        var speed = Speed;
        if (_speedIndex >= 0) speed *= values[_speedIndex];
        if (_paceIndex >= 0 && clip is { GroundSpeed: > 0 }) speed *= values[_paceIndex] / clip.GroundSpeed;
        return MathF.Max(speed, 0);
    }
}
