namespace Fenholt.Engine;

/// <summary>Shows one picture, or a figure made of several: what effects tint, fade and let flash.</summary>
public abstract class PictureRenderer : Renderer, IColored
{
    /// <summary>Multiplies the picture; components above 1 count as 1.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>How far it sinks into the haze of a night while it stands in a crowd, whose rows part by it. Its glowing parts shine through.</summary>
    public float NightHaze { get; set; }

    /// <summary>Effect values of this picture; none: it looks as drawn.</summary>
    public Material? Material { get; set; }

    private protected Paint PaintOf(bool glows)
    {
        var paint = new Paint { Tint = Color.Clamped };
        if (glows) (paint.Lit, paint.Bloom) = (0, 0.9f);
        else if (NightHaze > 0) paint.Haze = World.Drawing.HazeAt(NightHaze);
        Material?.Apply(ref paint);
        return paint;
    }
}
