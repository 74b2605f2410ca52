/*
 * Drives the alpha of an image with one tween at a time. SetVisible fades it in and then starts
 * the blinking, SetInvisible fades it out, and both go through Fade, which replaces the tween in
 * _fade. Init must run first, because it fetches the image.
 */
namespace Fenholt.Level;

/// <summary>A sign at the edge of the screen that blinks while enemies come from that side.</summary>
public sealed class BigWaveAlertView : Component
{
    static readonly Vector3 s_shakeStrength = new(1, 1, 0);

    Image _image = null!;
    Tween? _fade;

    public void Init()
    {
        _image = Require<Image>();
        _image.Color = _image.Color.WithAlpha(0);
    }

    public void SetVisible(float blinkDuration) => Fade(1, blinkDuration).OnComplete(() => BlinkImage(blinkDuration));

    /// <summary>Blinks for a while.</summary>
    public void ShowFor(float seconds, float blinkDuration)
    {
        SetVisible(blinkDuration);
        Delay(seconds, () => SetInvisible(blinkDuration));
    }

    public void BlinkImage(float blinkDuration) => Fade(0, blinkDuration).Forever(LoopKind.Yoyo);
    public void SetInvisible(float blinkDuration) => Fade(0, blinkDuration);
    public void ShakeImage(float shakeDuration) => Transform.ShakePosition(s_shakeStrength, shakeDuration, vibrato: 10, randomness: 90);

    Tween Fade(float alpha, float seconds)
    {
        // Without this, an endless blink would go on beside the new fade, and both would set the
        // alpha.
        _fade?.Kill();
        return _fade = _image.FadeTo(alpha, seconds);
    }
}
