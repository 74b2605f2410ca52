/*
 * Drives an iterator from one wait to the next. RoutineRunner asks IsDue and then calls
 * RunToNextWait, which advances the iterator and records the wait it yields. Stop may come from
 * outside or from within the steps themselves, and _inStep tells the two apart.
 */
namespace Fenholt.Engine;

/// <summary>A running sequence of steps with waits between them.</summary>
public sealed class Routine : IAwaited
{
    readonly IEnumerator<Wait> _steps;
    bool _inStep;
    Wait _wait;
    double _until;
    long _startedWaiting;

    internal Routine(IEnumerator<Wait> steps, Component? owner)
    {
        _steps = steps;
        Owner = owner;
    }

    public bool IsOver { get; private set; }
    internal Component? Owner { get; }
    internal Wait.Kind WaitsFor => _wait.What;

    /// <summary>A routine that stops itself still runs to its next wait.</summary>
    public void Stop()
    {
        if (IsOver) return;
        IsOver = true;
        // RoutineRunner.Start raised this count; the check of IsOver above keeps it from being
        // lowered twice.
        if (Owner is not null) Owner.Routines--;
        if (!_inStep) Clean();
    }

    /// <summary>
    /// Except for physics steps and the end of frame, a wait is never over in the frame it began,
    /// so NextFrame cannot continue twice in one frame.
    /// </summary>
    internal bool IsDue(GameTime time) => _wait.What switch
    {
        Wait.Kind.PhysicsStep or Wait.Kind.EndOfFrame => true,
        _ when time.Frame == _startedWaiting => false,
        Wait.Kind.Seconds => time.Now >= _until,
        Wait.Kind.RealSeconds => time.Real >= _until,
        _ => _wait.IsOver,
    };

    internal void RunToNextWait(GameTime time)
    {
        _inStep = true;
        // Stays false if MoveNext throws, so a failed routine is stopped like a finished one.
        var goesOn = false;
        try { goesOn = _steps.MoveNext(); }
        catch (Exception error) { Log.Exception(error, Owner); }
        _inStep = false;
        // The steps stopped their own routine. Stop left the cleanup to this point, since the
        // iterator was still running.
        if (IsOver)
        {
            Clean();
            return;
        }
        if (!goesOn)
        {
            Stop();
            return;
        }
        _wait = _steps.Current;
        _startedWaiting = time.Frame;
        _until = (_wait.What == Wait.Kind.RealSeconds ? time.Real : time.Now) + _wait.Duration;
    }

    /// <summary>Runs the finally blocks of the steps.</summary>
    void Clean()
    {
        try { _steps.Dispose(); }
        catch (Exception error) { Log.Exception(error, Owner); }
    }
}
