namespace Fenholt.Engine;

/// <summary>Tweens of everything with a colour: pictures and figures, texts, lights, interface elements.</summary>
public static class ColorTweens
{
    public static ValueTween<Color> ColorTo<T>(this T target, Color to, float seconds) where T : Component, IColored =>
        Start(target, Arithmetic.Color, () => target.Color, value => target.Color = value, to, seconds);

    /// <summary>Changes only the alpha.</summary>
    public static ValueTween<float> FadeTo<T>(this T target, float alpha, float seconds) where T : Component, IColored =>
        Start(target, Arithmetic.Float, () => target.Color.A, value => target.Color = target.Color.WithAlpha(value), alpha, seconds);

    /// <summary>Changes an effect value, such as "_Lerp" or "_GlowValue".</summary>
    public static ValueTween<float> ValueTo(this PictureRenderer target, string name, float to, float seconds)
    {
        var material = target.Material ??= new Material();
        return Start(target, Arithmetic.Float, () => material[name], value => material[name] = value, to, seconds);
    }

    static ValueTween<T> Start<T>(Component target, Arithmetic<T> arithmetic, Func<T> get, Action<T> set, T to, float seconds) =>
        target.World.Tweens.Start(new ValueTween<T>(target, arithmetic, get, set, to, seconds));
}
