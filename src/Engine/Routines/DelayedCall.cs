namespace Fenholt.Engine;

/// <summary>A call due later in game time, once or again and again.</summary>
public sealed class DelayedCall
{
    internal DelayedCall(double due, float interval, Action action, Component? owner)
    {
        Due = due;
        Interval = interval;
        Action = action;
        Owner = owner;
    }

    public bool IsOver { get; private set; }
    internal double Due { get; set; }
    internal float Interval { get; }
    internal Action Action { get; }
    internal Component? Owner { get; }

    public void Cancel() => IsOver = true;
}
