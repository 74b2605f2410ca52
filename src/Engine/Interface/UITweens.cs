/*
 * Starts tweens in the target's world by handing over a getter, a setter, an end value and a
 * duration. The target must be in a scene, since World throws otherwise. The setters are normal
 * property writes, so a rectangle whose size is tweened also rearranges the elements below it.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Tweens of interface elements. For scale and rotation see <see cref="TransformTweens"/>.</summary>
public static class UITweens
{
    public static ValueTween<Vector2> AnchoredTo(this UIRect target, Vector2 to, float seconds) =>
        target.World.Tweens.To(target, () => target.AnchoredPosition, value => target.AnchoredPosition = value, to, seconds);

    /// <summary>
    /// Reads Y afresh at each write, so it can run beside a tween of Y without undoing it.
    /// </summary>
    public static ValueTween<float> AnchoredXTo(this UIRect target, float to, float seconds) =>
        target.World.Tweens.To(
            target,
            () => target.AnchoredPosition.X,
            value => target.AnchoredPosition = target.AnchoredPosition with { X = value },
            to,
            seconds);

    public static ValueTween<float> AnchoredYTo(this UIRect target, float to, float seconds) =>
        target.World.Tweens.To(
            target,
            () => target.AnchoredPosition.Y,
            value => target.AnchoredPosition = target.AnchoredPosition with { Y = value },
            to,
            seconds);

    public static ValueTween<Vector2> SizeTo(this UIRect target, Vector2 to, float seconds) =>
        target.World.Tweens.To(target, () => target.Size, value => target.Size = value, to, seconds);

    public static ValueTween<float> FillTo(this Image target, float to, float seconds) =>
        target.World.Tweens.To(target, () => target.FillAmount, value => target.FillAmount = value, to, seconds);
}
