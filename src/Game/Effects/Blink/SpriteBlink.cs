/*
 * Darkens a list of pictures and brings them back to one common colour, either in a repeating
 * routine or as a single blink with a minimum pause. Blink and GetBlinkColor can be overridden,
 * while the timing stays here. The waits and tweens use game time.
 */
namespace Fenholt.Effects;

/// <summary>Darkens pictures for a moment, so that the player notices what the hero has reached. It stops while the game is paused.</summary>
public class SpriteBlink : Component
{
    const float Rest = 0.1f;

    public float BlinkDuration { get; set; } = 0.5f;
    public List<PictureRenderer> SpriteToBlink { get; set; } = [];
    public float _maximumRoutineBlinks = 5;
    public bool blinkingFromStart;

    /// <summary>The minimum time in seconds between two single blinks.</summary>
    public float forceBlinkCd = 5;

    Routine? _blinking, _pause;
    bool _blinkBlock;

    public Color OriginalColor { get; } = Color.White;

    protected override void OnCreated()
    {
        // With no pictures there is nothing to do until Init supplies some and enables the
        // component again.
        if (SpriteToBlink.Count == 0) Enabled = false;
    }

    protected override void OnFirstRun()
    {
        if (blinkingFromStart) StartInfinityBlinking(true);
    }

    public void Init(IEnumerable<PictureRenderer> sprites, float duration)
    {
        (SpriteToBlink, BlinkDuration) = ([.. sprites], duration);
        Enabled = true;
    }

    public void StartInfinityBlinking(bool start)
    {
        StopBlinking();
        if (start) _blinking = StartRoutine(Blinking(float.PositiveInfinity));
    }

    public void StartBlinking()
    {
        StopBlinking();
        _blinking = StartRoutine(Blinking(_maximumRoutineBlinks));
    }

    public void StopBlinking() => _blinking?.Stop();

    public void BlinkOnce()
    {
        if (_blinkBlock) return;
        Blink();
        _blinkBlock = true;
        // Calls during the pause are dropped and not queued: with 5 seconds, a call at second 3
        // has no effect and one at second 6 blinks.
        _pause = StartRoutine(ActionDelay.DelayAction(() => _blinkBlock = false, forceBlinkCd));
    }

    public void RefreshBlink()
    {
        // A pause left running would lift the block of a later blink too soon. After blinks at
        // seconds 0 and 3 with a refresh between, the block would end at 5 instead of 8.
        _pause?.Stop();
        _blinkBlock = false;
    }

    /// <summary>
    /// Pictures return to OriginalColor, which is white here, and not to the colour they had
    /// before.
    /// </summary>
    public virtual void Blink()
    {
        var dark = GetBlinkColor();
        foreach (var sprite in SpriteToBlink)
            if (sprite.Alive())
                sprite.ColorTo(dark, BlinkDuration / 2).OnComplete(() => sprite.ColorTo(OriginalColor, BlinkDuration));
    }

    /// <summary>
    /// Halves the colour but keeps the opacity: white (1, 1, 1, 1) becomes (0.5, 0.5, 0.5, 1).
    /// </summary>
    public virtual Color GetBlinkColor() => new(OriginalColor.R / 2, OriginalColor.G / 2, OriginalColor.B / 2, OriginalColor.A);

    IEnumerator<Wait> Blinking(float blinks)
    {
        // Counts down as a float, so infinity never reaches 0 and the routine runs until it is
        // stopped.
        for (; blinks > 0; blinks--)
        {
            Blink();
            yield return Wait.Seconds(BlinkDuration + Rest);
        }
    }
}
