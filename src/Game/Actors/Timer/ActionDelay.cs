namespace Fenholt.Actors;

/// <summary>For what shall not happen any more once its owner is switched off; <see cref="Component.Delay"/> goes on.</summary>
public static class ActionDelay
{
    public static IEnumerator<Wait> DelayAction(Action action, float delay)
    {
        yield return Wait.Seconds(delay);
        action();
    }
}
