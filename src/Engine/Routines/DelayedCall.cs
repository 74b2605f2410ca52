namespace Fenholt.Engine;

/// <summary>A call due later in game time, once or again and again.</summary>
public sealed class DelayedCall
{
    readonly RoutineRunner _runner;

    internal DelayedCall(RoutineRunner runner, double due, float interval, Action action, Component? owner)
    {
        _runner = runner;
        Due = due;
        Interval = interval;
        Action = action;
        Owner = owner;
    }

    public bool IsOver { get; private set; }
    internal double Due { get; private set; }
    internal float Interval { get; }
    internal Action Action { get; }
    internal Component? Owner { get; }

    public void Cancel() => IsOver = true;

    /// <summary>Waits anew, also when it was over: whoever needs the same call often leaves no garbage.</summary>
    public void Restart(float seconds) => _runner.Restart(this, seconds);

    internal void WaitUntil(double due) => (Due, IsOver) = (due, false);
}
