namespace Fenholt.UI;

public static class RectRotation
{
    /// <summary>Turns by 180 degrees in the given time, in a loop.</summary>
    public static Tween DOLoopRotateAround(UIRect rectTransform, float duration, bool right) =>
        rectTransform.Transform.TurnTo(right ? 180 : -180, duration).Eased(Ease.Linear).Forever();
}
