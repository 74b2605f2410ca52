/*
 * Builds tweens on an element's anchored position and returns them to the caller. The round trips
 * read the current position, prepare two legs and hand them to ThereAndBack, which joins them in a
 * sequence and repeats it on request. The single moves are one tween to an absolute coordinate.
 */
namespace Fenholt.UI;

/// <summary>Moves elements once or in a loop.</summary>
public static class RectMove
{
    public static Tween DOMoveUpDown(UIRect rectTransform, float duration, float distance, bool loop, Ease ease)
    {
        // The return leg ends at this position, so the element should be at rest when the method
        // is called. In the middle of another move, the point in between would become the new
        // rest.
        var rest = rectTransform.AnchoredPosition;
        return ThereAndBack(rectTransform, loop,
            rectTransform.AnchoredTo(rest + new Vector2(0, distance), duration * 0.5f).Eased(ease),
            rectTransform.AnchoredTo(rest, duration * 0.5f).Eased(ease));
    }

    public static Tween DOMoveOnSides(UIRect rectTransform, float duration, float distance, MovementDirection direction, bool loop, Ease ease)
    {
        var rest = rectTransform.AnchoredPosition.X;
        // Any direction but Left counts as right: from 100 with a distance of 30, Left leads to 70
        // and the others to 130.
        var side = direction == MovementDirection.Left ? rest - distance : rest + distance;
        return ThereAndBack(rectTransform, loop,
            rectTransform.AnchoredXTo(side, duration * 0.5f).Eased(ease),
            rectTransform.AnchoredXTo(rest, duration * 0.5f).Eased(ease));
    }

    public static Tween DOSingleMoveY(UIRect rectTransform, float duration, float endValue, Ease ease) =>
        rectTransform.AnchoredYTo(endValue, duration).Eased(ease);

    public static Tween DOSingleMoveX(UIRect rectTransform, float duration, float endValue, Ease ease) =>
        rectTransform.AnchoredXTo(endValue, duration).Eased(ease);

    public static Tween DOMoveMoveXRepeatWithSpeed(UIRect rectTransform, float speed, float firstPoint, float secondPoint, Ease ease)
    {
        // Each leg's time is its distance divided by the speed, which must be above zero. From 0
        // to 100 and on to -100 at speed 50, the legs take 2 and 4 seconds.
        var start = rectTransform.AnchoredPosition.X;
        return ThereAndBack(rectTransform, loop: true,
            rectTransform.AnchoredXTo(firstPoint, MathF.Abs(firstPoint - start) / speed).Eased(ease),
            rectTransform.AnchoredXTo(secondPoint, MathF.Abs(secondPoint - firstPoint) / speed).Eased(ease));
    }

    public static Tween DOMoveMoveXRepeatWithRandomDirection(UIRect rectTransform, float speed, float firstPoint, float secondPoint, Ease ease) =>
        rectTransform.World.Random.Range(0, 2) == 0
            ? DOMoveMoveXRepeatWithSpeed(rectTransform, speed, firstPoint, secondPoint, ease)
            : DOMoveMoveXRepeatWithSpeed(rectTransform, speed, secondPoint, firstPoint, ease);

    static Tween ThereAndBack(UIRect target, bool loop, Tween there, Tween back)
    {
        var way = target.World.Tweens.Sequence().Append(there).Append(back);
        return loop ? way.Forever(LoopKind.Yoyo) : way;
    }
}
