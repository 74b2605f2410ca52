/*
 * Builds scale tweens that all get their target through ScaleTo. Growing and shrinking are single
 * tweens, while pulses chain one tween to a peak and one to an end scale. The three one-shot
 * pulses share Pulse and differ in how they split the time and where the end scale comes from.
 */
namespace Fenholt.UI;

/// <summary>Scales elements. Growing and shrinking also work while the game is paused.</summary>
public static class RectScale
{
    public static Tween DOUpScale(UIRect rectTransform, float duration, Vector2 targetScale, Ease ease) =>
        ScaleTo(rectTransform, targetScale, duration).From(rectTransform.Transform.LocalScale).Eased(ease).Unscaled();

    /// <summary>
    /// The factor applies to the scale at the time of the call, so repeated calls add up: 1.2 times
    /// 1.5 gives 1.8, and the next call starts from there.
    /// </summary>
    public static Tween DOUpScaleMultiply(UIRect rectTransform, float duration, float multiply, Ease ease) =>
        DOUpScale(rectTransform, duration, Now(rectTransform) * multiply, ease);

    public static Tween DODownScale(UIRect rectTransform, float duration, Vector2 targetScale, Ease ease) =>
        ScaleTo(rectTransform, targetScale, duration).Eased(ease).Unscaled();

    public static Tween DOPulsoSharp(UIRect rectTransform, float firstDuration, float secondDuration, Vector2 targetScale, Ease ease)
    {
        // Read before the sequence is built, because the second step has to lead back to it.
        var rest = Now(rectTransform);
        return rectTransform.World.Tweens.Sequence()
            .Append(ScaleTo(rectTransform, targetScale, firstDuration).Eased(ease))
            .Append(ScaleTo(rectTransform, rest, secondDuration).Eased(ease))
            .Forever(LoopKind.Yoyo);
    }

    /// <summary>
    /// The pulse ends at the scale the element has now, so a call during another pulse would keep a
    /// scale in between.
    /// </summary>
    public static Tween DOSinglePulsoSharp(
        UIRect rectTransform, float firstDuration, float secondDuration, Vector2 targetScale, Action? ActionCallBack) =>
        Pulse(rectTransform, firstDuration, secondDuration, targetScale, Now(rectTransform), ActionCallBack);

    /// <summary>
    /// currentScale is where the pulse ends, not where it starts. A caller that knows the resting
    /// scale can pass it here, and the element returns to it even if it is scaled at the moment.
    /// </summary>
    public static Tween DOSinglePulsoSharp(
        UIRect rectTransform, float totalDuration, Vector2 currentScale, Vector2 targetScale, Action? ActionCallBack) =>
        Pulse(rectTransform, totalDuration * 0.5f, totalDuration * 0.5f, targetScale, currentScale, ActionCallBack);

    public static Tween DOSinglePulsoSharp(UIRect rectTransform, float totalDuration, Vector2 targetScale, Action? ActionCallBack) =>
        Pulse(rectTransform, totalDuration * 0.5f, totalDuration * 0.5f, targetScale, Now(rectTransform), ActionCallBack);

    /// <summary>
    /// The duration counts for each half, so a round takes twice as long. It ends at scale 1,
    /// whatever the scale was before.
    /// </summary>
    public static Tween DOUpDownScale(UIRect rectTransform, float duration, float multiply, bool loop)
    {
        var breath = rectTransform.World.Tweens.Sequence()
            .Append(DOUpScaleMultiply(rectTransform, duration, multiply, Ease.Linear))
            .Append(DODownScale(rectTransform, duration, Vector2.One, Ease.Linear));
        return loop ? breath.Forever() : breath;
    }

    static Tween Pulse(UIRect target, float up, float down, Vector2 peak, Vector2 end, Action? onComplete)
    {
        // The first half slows down towards the peak and the second starts slowly from it, so the
        // turn has no jerk.
        var pulse = target.World.Tweens.Sequence()
            .Append(ScaleTo(target, peak, up).Eased(Ease.OutQuad))
            .Append(ScaleTo(target, end, down).Eased(Ease.InQuad));
        if (onComplete is not null) pulse.OnComplete(onComplete);
        return pulse;
    }

    static Vector2 Now(UIRect target) => new(target.Transform.LocalScale.X, target.Transform.LocalScale.Y);

    // The Z scale stays 1, because with 0 no point could be converted to local coordinates.
    static ValueTween<Vector3> ScaleTo(UIRect target, Vector2 scale, float seconds) => target.Transform.ScaleTo(new Vector3(scale, 1), seconds);
}
