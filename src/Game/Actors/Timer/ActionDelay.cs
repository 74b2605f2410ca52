namespace Fenholt.Actors;

public static class ActionDelay
{
    public static IEnumerator<Wait> DelayAction(Action action, float delay)
    {
        yield return Wait.Seconds(delay);
        action();
    }
}
