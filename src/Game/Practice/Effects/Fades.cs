/*
 * Changes the colour or opacity of groups of pictures over time. SpriteArray hands its work to a
 * SpriteFade on each picture's object, adding one where there is none, and SpriteFade eases by
 * whichever of SetEase and SetCurve was called last.
 */
namespace Fenholt.Practice;

/// <summary>Tints pictures red for a moment.</summary>
public sealed class ChangeSpriteColor : Component
{
    public PictureRenderer[] spriteRenderers = [];
    public float duration = 0.15f;

    Routine? _flash;

    public void FlashRedOnDamage()
    {
        // A call during a running flash is ignored, so flashes do not overlap.
        if (_flash is null or { IsOver: true }) _flash = StartRoutine(Flash());
    }

    IEnumerator<Wait> Flash()
    {
        // With the default 0.15, red and white take 0.075 seconds each. The flash ends in white,
        // whatever the colour was before.
        foreach (var color in (Color[])[Color.Red, Color.White])
        {
            foreach (var sprite in spriteRenderers)
                if (sprite.Enabled)
                    sprite.ColorTo(color, duration / 2);
            yield return Wait.Seconds(duration / 2);
        }
    }
}

/// <summary>Fades all pictures below its object.</summary>
public sealed class SpriteFade : Component
{
    public bool useAnimationCurve;
    public Curve? curve;
    public Ease ease = Ease.Linear;

    List<PictureRenderer> _sprites = [];

    /// <summary>
    /// Gathered once: pictures added below the object later are not faded.
    /// </summary>
    protected override void OnCreated() => _sprites = Object.GetAllBelow<PictureRenderer>();

    public void Fade(float time) => To(0, time);
    public void Appear(float time) => To(1, time);
    public void SetEase(Ease value) => (ease, useAnimationCurve) = (value, false);
    public void SetCurve(Curve value) => (curve, useAnimationCurve) = (value, true);

    void To(float alpha, float time)
    {
        foreach (var sprite in _sprites)
        {
            var fade = sprite.FadeTo(alpha, time);
            // If useAnimationCurve is set without a curve, ease is used.
            if (useAnimationCurve && curve is not null) fade.Eased(curve);
            else fade.Eased(ease);
        }
    }
}

/// <summary>Fades several pictures at once.</summary>
public sealed class SpriteArray : Component
{
    public PictureRenderer[] sprites = [];
    public float timeFade = 1;
    public Curve curve = Curve.Line(0, 1);

    public void FadeSprites()
    {
        foreach (var sprite in sprites)
        {
            var fade = sprite.Object.Get<SpriteFade>() ?? sprite.Object.Add<SpriteFade>();
            fade.SetCurve(curve);
            fade.Fade(timeFade);
        }
    }
}
