namespace Fenholt.Engine;

/// <summary>What the values of a <see cref="Material"/> do to a sprite.</summary>
public enum SpriteShader
{
    /// <summary>Flashes, glow, fading and progress circles.</summary>
    Effect,
    /// <summary>Darkens the picture as if burnt. <c>_Opacity</c> is 0 for unharmed.</summary>
    Burn,
}

/// <summary>Effect values of one sprite. Effects and tweens refer to them by name.</summary>
public sealed class Material(SpriteShader shader = SpriteShader.Effect)
{
    static readonly Color s_charred = Color.Hex("#24141a");

    public SpriteShader Shader { get; } = shader;

    /// <summary>Mixed into the picture by <see cref="Lerp"/>.</summary>
    public Color Color { get; set; } = Color.White;
    public float Lerp { get; set; }

    /// <summary>1 is the normal look.</summary>
    public float GlowValue { get; set; } = 1;
    public float Opacity { get; set; } = shader == SpriteShader.Burn ? 0 : 1;

    /// <summary>The degrees cut out of the picture, counter-clockwise from the top.</summary>
    public float Arc2 { get; set; }
    public float Visibility { get; set; } = 1;

    /// <summary>How far a side panel has slid open, from 0 to 1. Below 0 it has no effect.</summary>
    public float SplitOffset { get; set; } = -1;

    public float this[string name]
    {
        get => name switch
        {
            "_Lerp" => Lerp,
            "_GlowValue" => GlowValue,
            "_Opacity" => Opacity,
            "_Arc2" => Arc2,
            "_Visibility" => Visibility,
            "_SplitOffset" => SplitOffset,
            _ => throw new ArgumentException($"Sprites have no value \"{name}\""),
        };
        set
        {
            switch (name)
            {
                case "_Lerp": Lerp = value; break;
                case "_GlowValue": GlowValue = value; break;
                case "_Opacity": Opacity = value; break;
                case "_Arc2": Arc2 = value; break;
                case "_Visibility": Visibility = value; break;
                case "_SplitOffset": SplitOffset = value; break;
                default: throw new ArgumentException($"Sprites have no value \"{name}\"");
            }
        }
    }

    public void Apply(ref Paint paint)
    {
        paint.Opacity *= Visibility;
        if (Shader == SpriteShader.Burn)
        {
            if (Opacity > 0) paint.Cover = s_charred.WithAlpha(Opacity);
            return;
        }
        paint.Opacity *= Opacity;
        if (Lerp > 0) paint.Cover = Color.WithAlpha(Lerp);
        if (GlowValue == 1) return;
        paint.Glow *= GlowValue;
        paint.Bloom = MathF.Max(paint.Bloom, (GlowValue - 1) / 2);
    }
}
