namespace Fenholt.Engine;

/// <summary>Shows one picture, or a figure made of several, with a colour and effects.</summary>
public abstract class PictureRenderer : Renderer, IColored
{
    /// <summary>Multiplies the picture; components above 1 count as 1.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>How much it fades into the night haze in a crowd, which sets the rows apart. Glowing parts do not fade.</summary>
    public float NightHaze { get; set; }

    /// <summary>Effects on this picture. Null: it looks as drawn.</summary>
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
