/*
 * Describes a pause as a kind, a duration and an optional object to ask. Routine stores the
 * yielded value and turns the duration into an end time, while IsOver answers for the kinds that
 * depend on another operation or a condition.
 */
namespace Fenholt.Engine;

/// <summary>An operation that a routine can wait for.</summary>
public interface IAwaited
{
    bool IsOver { get; }
}

/// <summary>What a routine yields: the condition under which it continues.</summary>
public readonly struct Wait
{
    /// <summary>
    /// Frame must stay first, because NextFrame is the default value.
    /// </summary>
    internal enum Kind : byte { Frame, EndOfFrame, PhysicsStep, Seconds, RealSeconds, For, Until }

    readonly object? _on;

    Wait(Kind kind, float seconds = 0, object? on = null)
    {
        What = kind;
        Duration = seconds;
        _on = on;
    }

    internal Kind What { get; }
    internal float Duration { get; }

    public static Wait NextFrame => default;
    public static Wait EndOfFrame => new(Kind.EndOfFrame);
    public static Wait PhysicsStep => new(Kind.PhysicsStep);
    public static Wait Seconds(float gameSeconds) => new(Kind.Seconds, gameSeconds);
    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);
    public static Wait For(IAwaited other) => new(Kind.For, on: other);
    public static Wait Until(Func<bool> condition) => new(Kind.Until, on: condition);

    /// <summary>
    /// Calls the condition anew on each query. Without an object, as for NextFrame, the wait counts
    /// as over.
    /// </summary>
    internal bool IsOver => _on switch
    {
        IAwaited other => other.IsOver,
        Func<bool> condition => condition(),
        _ => true,
    };
}
