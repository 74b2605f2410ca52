namespace Fenholt.UI;

public static class RectRotation
{
    /// <summary>Half a turn in the given time, again and again.</summary>
    public static Tween DOLoopRotateAround(UIRect rectTransform, float duration, bool right) =>
        rectTransform.Transform.TurnTo(right ? 180 : -180, duration).Eased(Ease.Linear).Forever();
}
