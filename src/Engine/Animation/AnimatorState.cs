namespace Fenholt.Engine;

/// <summary>
/// One row of an animator's table: the clip to play and the transitions to other states. Conditions are written as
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

    /// <summary>Without a clip, the layers below move the figure.</summary>
    public AnimatorState(string name, Clip? clip = null)
    {
        Name = name;
        _clips = clip is null ? [] : [(0, clip)];
    }

    /// <summary>Blends the two clips whose values enclose that of a float parameter. Clips are listed in ascending order.</summary>
    public AnimatorState(string name, string blendBy, params (float At, Clip Clip)[] clips)
    {
        Name = name;
        _blendBy = blendBy;
        _clips = clips;
    }

    /// <summary>Its transitions apply in every state that is not final.</summary>
    public static AnimatorState Any => new("") { IsAny = true };

    public string Name { get; }

    public float Speed { get; init; } = 1;

    /// <summary>A float parameter that multiplies the speed.</summary>
    public string SpeedBy { get; init; } = "";

    /// <summary>A float parameter with the figure's speed in units per second. The clip is sped up so that the feet do not slide.</summary>
    public string PaceBy { get; init; } = "";

    /// <summary>A float parameter with the fraction of the clip to start from, so that a crowd does not move in unison.</summary>
    public string StartBy { get; init; } = "";

    /// <summary>Triggers to discard in this state, so that the next state does not react to them.</summary>
    public string[] Drops { get; init; } = [];

    /// <summary>Only a restart or a direct call leaves this state. Meanwhile all triggers of the animator are discarded.</summary>
    public bool IsFinal { get; init; }

    internal bool IsAny { get; private init; }
    internal List<Transition> Transitions => _transitions;
    internal IReadOnlyList<Func<AnimatorBehaviour>> Behaviours => _behaviours;

    /// <param name="when">Conditions that must all hold. The transition uses up the triggers among them.</param>
    /// <param name="after">The fraction of the clip that must have played.</param>
    /// <param name="fade">Seconds in which the old pose fades into the new one.</param>
    public AnimatorState To(string state, string when = "", float after = 0, float fade = 0.12f)
    {
        _transitions.Add(new Transition(state, when, after, fade));
        return this;
    }

    /// <summary>Changes to another state when the clip has ended.</summary>
    public AnimatorState Then(string state, float fade = 0.12f) => To(state, after: 1, fade: fade);

    /// <summary>Adds a behaviour. Each animator creates its own instance.</summary>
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

    /// <summary>The clips to play now and the weight of the second one.</summary>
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
