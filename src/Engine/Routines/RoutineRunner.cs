/*
 * Keeps the lists of running routines and pending calls and advances them at three points: the
 * frame, the physics step and the end of the frame. Each point continues only routines whose
 * current wait is of a matching kind. Delayed calls run in RunFrame, before the routines. Whatever
 * is over stays listed until RunFrame removes it, so indices remain valid while callbacks add or
 * stop entries.
 */
namespace Fenholt.Engine;

/// <summary>Runs routines and delayed calls. Those without an owner run until they end or are stopped.</summary>
public sealed class RoutineRunner(GameTime time)
{
    readonly List<Routine> _routines = [];
    readonly List<DelayedCall> _calls = [];

    public Routine Start(IEnumerator<Wait> steps, Component? owner = null)
    {
        var routine = new Routine(steps, owner);
        if (owner is not null)
        {
            // Counted before the check, because Stop lowers the count again.
            owner.Routines++;
            if (owner.IsDestroyed || !owner.Object.ActiveInHierarchy)
            {
                Log.Warning($"{owner} is inactive: its routine was not started");
                routine.Stop();
                return routine;
            }
        }
        // The first steps run at once, inside Start. A routine that ends before its first wait is
        // never listed.
        routine.RunToNextWait(time);
        if (!routine.IsOver) _routines.Add(routine);
        return routine;
    }

    public DelayedCall Delay(float seconds, Action action, Component? owner = null) =>
        Add(new DelayedCall(this, time.Now + seconds, interval: -1, action, owner));

    public DelayedCall Repeat(float firstAfter, float interval, Action action, Component? owner = null) =>
        Add(new DelayedCall(this, time.Now + firstAfter, MathF.Max(interval, 0), action, owner));

    public void StopAll(Component owner)
    {
        if (owner.Routines == 0) return;
        // Iterates over a copy, because Stop can run finally blocks, and these may start routines
        // that change the list.
        foreach (var routine in _routines.ToArray())
            if (routine.Owner == owner)
                routine.Stop();
    }

    internal void Restart(DelayedCall call, float seconds)
    {
        call.WaitUntil(time.Now + seconds);
        // A call that is over may still be listed until the next cleanup, and adding it again
        // would run it twice.
        if (!_calls.Contains(call)) _calls.Add(call);
    }

    internal void StopAllOn(SceneObject target)
    {
        foreach (var component in target.ComponentList) StopAll(component);
    }

    internal void RunFrame()
    {
        RunCalls();
        Run(Wait.Kind.Frame, Wait.Kind.Seconds, Wait.Kind.RealSeconds, Wait.Kind.For, Wait.Kind.Until);
        _routines.RemoveAll(static routine => routine.IsOver);
    }

    internal void RunPhysicsStep() => Run(Wait.Kind.PhysicsStep);
    internal void RunEndOfFrame() => Run(Wait.Kind.EndOfFrame);

    void Run(params ReadOnlySpan<Wait.Kind> kinds)
    {
        // Fixed beforehand, so that routines started during this pass wait for a later one.
        var count = _routines.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = _routines[i];
            if (routine.IsOver || !kinds.Contains(routine.WaitsFor)) continue;
            try
            {
                if (!routine.IsDue(time)) continue;
            }
            catch (Exception error)
            {
                // Evaluating a condition given to Wait.Until can throw. That ends only this
                // routine, and the others go on.
                Log.Exception(error, routine.Owner);
                routine.Stop();
                continue;
            }
            routine.RunToNextWait(time);
        }
    }

    DelayedCall Add(DelayedCall call)
    {
        _calls.Add(call);
        return call;
    }

    void RunCalls()
    {
        var count = _calls.Count;
        for (var i = 0; i < count; i++)
        {
            var call = _calls[i];
            if (call.IsOver || call.Due > time.Now) continue;
            // Rescheduled or marked as over before the action runs, so that the action can call
            // Restart or Cancel and have the last word. Repeats count from the due time, not from
            // now: due at 1.0 with interval 0.5 and run at 1.1, the next is due at 1.5. A late
            // call makes up for at most LongestFrame.
            if (call.Interval < 0) call.Cancel();
            else call.WaitUntil(Math.Max(call.Due + call.Interval, time.Now - GameTime.LongestFrame));
            try { call.Action(); }
            catch (Exception error) { Log.Exception(error, call.Owner); }
        }
        _calls.RemoveAll(static call => call.IsOver);
    }
}
