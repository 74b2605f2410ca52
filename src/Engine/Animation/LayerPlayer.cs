/*
 * Advances a layer's state, raises the events of its clips and follows its transitions, then adds
 * the resulting movement to a pose that the layers share. Advance moves _played on, and
 * RaiseEvents and Leave compare it with event times and transitions. AddTo samples the clips at
 * the same _played, so it shows what Advance left behind. Each change of state goes through Enter,
 * which also keeps the last pose for the fade. _played counts cycles of the clip, not seconds:
 * 2.25 is a quarter into the third cycle.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Plays one layer of an animator. Only the clip of the current state advances; the previous state contributes its last
/// pose, which fades out.
/// </summary>
sealed class LayerPlayer(Animator animator, AnimatorLayer layer, int index)
{
    readonly Dictionary<AnimatorState, AnimatorBehaviour[]> _behaviours = [];
    AnimatorState? _state;
    /// <summary>
    /// Events up to _heard have been raised. Enter sets it just before the start, so that an event
    /// exactly at the start still counts.
    /// </summary>
    double _played, _heard;
    float _fade, _fadePassed;
    Vector4[] _shown = [], _faded = [];

    public AnimatorLayer Layer => layer;
    public float Weight { get; set; } = layer.Weight;

    public int PlayingClips => Mix() switch { (null, _, _) => 0, (_, null, _) => 1, _ => 2 };

    public AnimatorStateInfo Info
    {
        get
        {
            var state = _state ?? layer.Default;
            var (clip, second, share) = Mix();
            var (length, speed) = (LengthOf(clip, second, share), state.SpeedFor(clip, animator.Values));
            // A clip of 1.2 seconds at speed 1.5 reports 0.8. The test keeps a speed of zero out
            // of the division.
            return new AnimatorStateInfo(state.Name, speed > 0 ? length / speed : length, _played);
        }
    }

    /// <summary>Resets without calling <c>OnExit</c> of the behaviours.</summary>
    public void Reset()
    {
        // Without a state, the next Advance enters the default one.
        _state = null;
        (_played, _fade, Weight) = (0, 0, layer.Weight);
    }

    public void Enter(AnimatorState state, float fade, double at)
    {
        Leave();
        // AddTo leaves the blended pose in _shown, so a fade that interrupts another starts from
        // what was last shown.
        if (fade > 0) (_shown, _faded) = (_faded, _shown);
        (_state, _played, _heard) = (state, at, at - 1e-6);
        (_fade, _fadePassed) = (fade, 0);
        foreach (var behaviour in BehavioursOf(state)) behaviour.OnEnter(animator, Info);
    }

    public void Leave()
    {
        if (_state is not { } state) return;
        foreach (var behaviour in BehavioursOf(state)) behaviour.OnExit(animator, Info);
    }

    public void Advance(float seconds, float[] taken)
    {
        if (_state is null) Enter(layer.Default, fade: 0, layer.Default.StartFor(animator.Values));
        var state = _state!;
        var (clip, second, share) = Mix();
        // With a clip of 0.8 seconds at speed 1, a frame of 0.2 seconds adds 0.25.
        _played += seconds * state.SpeedFor(clip, animator.Values) / LengthOf(clip, second, share);
        _fadePassed += seconds;
        foreach (var behaviour in BehavioursOf(state)) behaviour.OnFrame(animator, Info);
        // OnFrame or a listener may have entered another state. The old state must then raise
        // nothing more and follow no transition.
        if (_state == state) RaiseEvents(share < 0.5f ? clip : second, state);
        if (_state == state) Leave(state, taken);
    }

    /// <summary>Adds this layer's movement to the pose of the layers below.</summary>
    public void AddTo(Span<Vector4> pose, ReadOnlySpan<short> slotOfName)
    {
        if (_shown.Length != pose.Length) (_shown, _faded) = (new Vector4[pose.Length], new Vector4[pose.Length]);
        Span<Vector4> shown = _shown;
        // The clips add to this buffer, which still holds an older pose.
        shown.Clear();
        // With a pose below, clips yield differences from it, so the weight blends towards the
        // clip: 30 over 10 at weight 0.5 gives 10 + 20 * 0.5 = 20.
        ReadOnlySpan<Vector4> below = layer.Adds || index == 0 ? [] : pose;
        var (clip, second, share) = Mix();
        clip?.AddTo(shown, below, slotOfName, ShareOf(clip), 1 - share);
        second?.AddTo(shown, below, slotOfName, ShareOf(second), share);
        if (_fadePassed < _fade)
        {
            var passed = _fadePassed / _fade;
            passed = passed * passed * (3 - 2 * passed);
            for (var i = 0; i < shown.Length; i++) shown[i] = Vector4.Lerp(_faded[i], shown[i], passed);
        }
        for (var i = 0; i < shown.Length; i++) pose[i] += shown[i] * Weight;
    }

    (Clip? First, Clip? Second, float Share) Mix()
    {
        var (first, second, share) = (_state ?? layer.Default).Mix(animator.Values);
        return (animator.Resolve(first), animator.Resolve(second), share);
    }

    static float LengthOf(Clip? clip, Clip? second, float share) =>
        clip is null ? 1 : second is null ? clip.Length : float.Lerp(clip.Length, second.Length, share);

    float ShareOf(Clip clip) => (float)(clip.Loops ? _played - Math.Floor(_played) : Math.Min(_played, 1));

    /// <summary>Raises each event once per cycle, however long the frame was.</summary>
    void RaiseEvents(Clip? clip, AnimatorState state)
    {
        var (from, to) = (_heard, _played);
        // Set before any listener runs, because a listener may call Enter, which sets its own
        // value.
        _heard = to;
        if (clip is null || clip.Events.Length == 0) return;
        // From 0.9 to 2.1, an event at 0.5 is raised once, at 1.5: 0.5 is already heard and 2.5 is
        // still ahead.
        for (var cycle = Math.Max(Math.Floor(from), 0); cycle <= to; cycle++)
        {
            if (cycle > 0 && !clip.Loops) return;
            foreach (var happening in clip.Events)
            {
                var at = cycle + happening.At;
                if (at <= from || at > to) continue;
                animator.Events.Raise(happening, animator);
                if (_state != state || !animator.IsActiveAndEnabled) return;
            }
        }
    }

    void Leave(AnimatorState state, float[] taken)
    {
        if (state.IsFinal)
        {
            animator.DropAllTriggers();
            return;
        }
        state.DropTriggers(taken);
        // Transitions of Any take precedence over the state's own.
        if (layer.Any is { } any && TryLeave(any, state, taken)) return;
        TryLeave(state, state, taken);
    }

    /// <summary>
    /// Follows the first open transition in list order, so that order is the priority.
    /// </summary>
    bool TryLeave(AnimatorState by, AnimatorState state, float[] taken)
    {
        foreach (var transition in by.Transitions)
        {
            if (!transition.IsOpen(animator.Values, _played)) continue;
            // Otherwise a condition that stays true would restart its state in every frame.
            if (by.IsAny && transition.To == state && !transition.TakesTrigger) continue;
            transition.TakeTriggers(taken);
            Enter(transition.To, transition.Fade, transition.To.StartFor(animator.Values));
            return true;
        }
        return false;
    }

    /// <summary>
    /// Behaviours are made on first use and kept for this player, so their fields survive leaving
    /// and entering the state again.
    /// </summary>
    AnimatorBehaviour[] BehavioursOf(AnimatorState state)
    {
        if (state.Behaviours.Count == 0) return [];
        if (_behaviours.TryGetValue(state, out var known)) return known;
        return _behaviours[state] = [.. state.Behaviours.Select(static make => make())];
    }
}
