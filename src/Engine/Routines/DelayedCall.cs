namespace Fenholt.Engine;

/// <summary>A call due later in game time, once or again and again.</summary>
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

    /// <summary>It was made or cancelled, or its owner is gone.</summary>
    public bool IsOver => _isOver || Owner is { IsDestroyed: true };
    internal double Due { get; private set; }
    internal float Interval { get; }
    internal Action Action { get; }
    internal Component? Owner { get; }

    public void Cancel() => _isOver = true;

    /// <summary>Waits anew, also when it was over: whoever needs the same call often leaves no garbage.</summary>
    public void Restart(float seconds) => _runner.Restart(this, seconds);

    internal void WaitUntil(double due) => (Due, _isOver) = (due, false);
}
