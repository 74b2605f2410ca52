/*
 * Fades an image with tweens, using either the values stored in an instance or those passed to a
 * static shortcut. The instance methods and the two one-way shortcuts end in Start, which builds a
 * single tween. DOFadeLoop builds its own sequence and returns it, so its caller can hold on to
 * the endless tween.
 */
namespace Fenholt.UI;

/// <summary>Fades pictures in and out.</summary>
public sealed class Fade(Image image, float duration, float startedFade, float targetFade, Ease ease)
{
    readonly Image _image = image;
    readonly float _duration = duration;
    readonly float _startedFade = startedFade;
    readonly float _targetFade = targetFade;
    readonly Ease _ease = ease;

    public void DOFade() => DOFade(_image, _duration, _startedFade, _targetFade, _ease);

    public void DOFade(Image image, float duration, float startedFade, float targetFade, Ease ease) =>
        Start(image, duration, startedFade, targetFade, ease, null);

    public static void DOFade10(Image image, float duration, Ease ease, Action? onComplete) => Start(image, duration, 1, 0, ease, onComplete);
    public static void DOFade01(Image image, float duration, Ease ease, Action? onComplete) => Start(image, duration, 0, 1, ease, onComplete);

    /// <summary>
    /// Each round lasts twice the duration and ends where it began, so it repeats without a jump:
    /// from 1 to 0.3 and back to 1.
    /// </summary>
    public static Tween DOFadeLoop(Image image, float duration, float from, float to) => image.World.Tweens.Sequence()
        .Append(image.FadeTo(to, duration).From(from))
        .Append(image.FadeTo(from, duration))
        .Forever();

    static void Start(Image image, float duration, float from, float to, Ease ease, Action? onComplete)
    {
        var fade = image.FadeTo(to, duration).From(from).Eased(ease);
        if (onComplete is not null) fade.OnComplete(onComplete);
    }
}
