/*
 * Collects the renderers below its object once and changes them in two ways: through their own
 * colour (tint, opacity) and through values of their material (mix, glow, burning). The Set
 * methods start one change, and the Switch methods also lead back. Flash and Tint share the flag
 * colorChangeInProgress, so neither starts while the other runs, whereas glow and opacity have
 * their own handles and can overlap them.
 */
namespace Fenholt.Effects;

/// <summary>Lets everything drawn below its object flash, glow, fade or burn.</summary>
public sealed class ChangeColor : Component
{
    /// <summary>
    /// The strongest mix of a flash, below 1.
    /// </summary>
    const float MostMixed = 0.8f;

    PictureRenderer[] _parts = [];
    Color[] _originalColors = [];
    Sequence? _skinBurnSeq;
    Routine? _opacityRoutine;
    DelayedCall? _glowEnd;

    public IReadOnlyList<PictureRenderer> parts => _parts;
    public bool colorChangeInProgress { get; private set; }

    protected override void OnCreated()
    {
        _parts = [.. Object.GetAllBelow<PictureRenderer>()];
        _originalColors = Array.ConvertAll(_parts, static part => part.Color);
    }

    protected override void OnDisabled()
    {
        // The routines have ended with the object, so nothing else would reset their effects.
        colorChangeInProgress = false;
        // A mix of 0 and a glow of 1 are the resting values. Parts without a material never had an
        // effect, so none is created for them.
        foreach (var part in _parts)
            if (part.Material is { } material)
                (material.Lerp, material.GlowValue) = (0, 1);
    }

    /// <param name="doneCallback">Called once for each part.</param>
    public void SetColor(
        Color newColor,
        float startValue,
        float lerpValue,
        float duration,
        IReadOnlyList<PictureRenderer>? coloredParts = null,
        Action? doneCallback = null)
    {
        // Null means all parts. The list is kept by the tween below, so it must not be changed
        // before the end.
        var colored = coloredParts ?? _parts;
        foreach (var part in colored) EffectOf(part).Color = newColor;
        World.Tweens.Run(this, startValue, lerpValue, duration, value =>
        {
            foreach (var part in colored) EffectOf(part).Lerp = value;
        }).OnComplete(() =>
        {
            // An empty list therefore gives no call at all.
            for (var i = 0; i < colored.Count; i++) doneCallback?.Invoke();
        });
    }

    public void SetTint(Color newColor, float duration)
    {
        foreach (var part in _parts) part.ColorTo(newColor, duration);
    }

    public void SetOpacity(float opacity, float duration)
    {
        foreach (var part in _parts)
            if (part.Alive())
                part.FadeTo(opacity, duration);
    }

    public void DefaultTint(float duration)
    {
        if (_originalColors.Length > 0) SetColor(_originalColors[0], MostMixed, 0, 0);
    }

    /// <summary>Appears in half the time and fades out in the full time. Another flash during this time is ignored.</summary>
    public void SwitchColor(Color switchColor, float duration, IReadOnlyList<PictureRenderer>? coloredParts = null)
    {
        if (!colorChangeInProgress) StartRoutine(Flash(switchColor, duration, coloredParts));
    }

    public void SwitchTint(Color newcolor, float duration)
    {
        if (!colorChangeInProgress) StartRoutine(Tint(newcolor, duration));
    }

    /// <summary>
    /// A hit during the glow postpones its end: with 0.5 seconds and hits at 0 and 0.3, it ends at
    /// 0.8.
    /// </summary>
    public void SwitchGlow(float value, float duration)
    {
        SetGlow(value);
        // Reuses one call, because walls glow at every hit.
        if (_glowEnd is null) _glowEnd = Delay(duration, () => SetGlow(1));
        else _glowEnd.Restart(duration);
    }

    public void SwitchOpacity(float opacity, float duration)
    {
        // The older routine would otherwise restore full opacity in the middle of the new change.
        _opacityRoutine?.Stop();
        _opacityRoutine = StartRoutine(Pale(opacity, duration));
    }

    /// <summary>Burns one part after another.</summary>
    public void SkinBurn(float endValue, float duration)
    {
        _skinBurnSeq = World.Tweens.Sequence();
        // Appended tweens run in turn, so the whole takes the duration times the number of parts:
        // 3 parts at 2 seconds each need 6 seconds.
        foreach (var part in _parts) _skinBurnSeq.Append(part.ValueTo("_Opacity", endValue, duration));
    }

    public void StopSkinBurn() => _skinBurnSeq?.Kill();

    IEnumerator<Wait> Flash(Color color, float duration, IReadOnlyList<PictureRenderer>? coloredParts)
    {
        // Set before the first wait and cleared after the last. If the object is disabled in
        // between, OnDisabled clears it, or later flashes would be refused.
        colorChangeInProgress = true;
        SetColor(color, 0, MostMixed, duration / 2, coloredParts);
        // Waits for the rise to end before the fall starts. A duration of 0.4 gives 0.2 seconds up
        // and 0.4 down, 0.6 in all.
        yield return Wait.Seconds(duration / 2);
        SetColor(color, MostMixed, 0, duration, coloredParts);
        yield return Wait.Seconds(duration);
        colorChangeInProgress = false;
    }

    IEnumerator<Wait> Tint(Color color, float duration)
    {
        colorChangeInProgress = true;
        SetTint(color, duration);
        yield return Wait.Seconds(duration / 2);
        DefaultTint(duration / 2);
        yield return Wait.Seconds(duration / 2);
        colorChangeInProgress = false;
    }

    void SetGlow(float value)
    {
        foreach (var part in _parts) EffectOf(part).GlowValue = value;
    }

    /// <summary>
    /// Half the duration leads to the given opacity and half back to 1, even if a part was partly
    /// transparent before.
    /// </summary>
    IEnumerator<Wait> Pale(float opacity, float duration)
    {
        SetOpacity(opacity, duration / 2);
        yield return Wait.Seconds(duration / 2);
        SetOpacity(1, duration / 2);
        yield return Wait.Seconds(duration / 2);
    }

    /// <summary>
    /// Creates the material at the first effect and stores it in the part, so that later effects
    /// find it there.
    /// </summary>
    static Material EffectOf(PictureRenderer part) => part.Material ??= new Material();
}
