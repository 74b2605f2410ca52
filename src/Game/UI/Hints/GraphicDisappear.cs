/*
 * Fades a hint's graphic for whichever type closes the generic class; both directions meet in
 * Fade.
 */
namespace Fenholt.UI;

/// <summary>Fades the graphic on its object.</summary>
public abstract class GraphicDisappear<T> : Component, IHidable where T : Graphic
{
    T _graphic = null!;

    protected override void OnCreated() => _graphic = Require<T>();

    public void Hide(float time) => Fade(0, time);
    public void Appear(float time) => Fade(1, time);

    void Fade(float alpha, float time)
    {
        // This must precede the comparison: if Appear follows Hide while alpha is still 1, the old
        // fade would run on.
        World.Tweens.Kill(_graphic);
        if (_graphic.Color.A == alpha) return;
        if (time > 0) _graphic.FadeTo(alpha, time);
        else _graphic.Color = _graphic.Color.WithAlpha(alpha);
    }
}

public sealed class ImageDisappear : GraphicDisappear<Image>;

public sealed class TextDisappear : GraphicDisappear<Label>;
