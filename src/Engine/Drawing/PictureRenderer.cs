namespace Fenholt.Engine;

/// <summary>Shows one picture, or a figure made of several: what effects tint, fade and let flash.</summary>
public abstract class PictureRenderer : Renderer, IColored
{
    /// <summary>Multiplies the picture; components above 1 count as 1.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>How far it stands back in the haze of a night, through which its glowing parts shine. By day the air between figures is clear.</summary>
    public float NightHaze { get; set; }

    /// <summary>Effect values of this picture; none: it looks as drawn.</summary>
    public Material? Material { get; set; }

    private protected Paint PaintOf(bool glows)
    {
        var paint = new Paint { Tint = Color.Clamped };
        if (glows) (paint.Lit, paint.Bloom) = (0, 0.9f);
        else if (NightHaze > 0) paint.Haze = NightHaze * World.Drawing.Moonlit;
        Material?.Apply(ref paint);
        return paint;
    }
}
