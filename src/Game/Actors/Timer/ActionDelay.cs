namespace Fenholt.Actors;

/// <summary>For actions that must not happen after their owner was disabled. <see cref="Component.Delay"/> continues in that case.</summary>
public static class ActionDelay
{
    public static IEnumerator<Wait> DelayAction(Action action, float delay)
    {
        yield return Wait.Seconds(delay);
        action();
    }
}
