namespace Fenholt.Engine;

/// <summary>A call that is due later in game time, once or repeatedly.</summary>
public sealed class DelayedCall
{
    readonly RoutineRunner _runner;
    bool _isOver;

    internal DelayedCall(RoutineRunner runner, double due, float interval, Action action, Component? owner)
    {
        _runner = runner;
        Due = due;
        Interval = interval;
        Action = action;
        Owner = owner;
    }

    /// <summary>True after the call was made or cancelled, or when its owner is destroyed.</summary>
    public bool IsOver => _isOver || Owner is { IsDestroyed: true };
    internal double Due { get; private set; }
    internal float Interval { get; }
    internal Action Action { get; }
    internal Component? Owner { get; }

    public void Cancel() => _isOver = true;

    /// <summary>Starts the wait again, even after it was over. Reusing one object for frequent calls avoids garbage.</summary>
    public void Restart(float seconds) => _runner.Restart(this, seconds);

    internal void WaitUntil(double due) => (Due, _isOver) = (due, false);
}
