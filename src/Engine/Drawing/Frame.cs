using System.Numerics;
using System.Runtime.InteropServices;

namespace Fenholt.Engine;

/// <summary>
/// Everything that is needed to draw one picture, as plain data. The engine fills it without a graphics library, so that it
/// can be tested and measured without one.
/// </summary>
public sealed class Frame
{
    public int Width { get; set; } = 1280;
    public int Height { get; set; } = 720;

    public QuadBatch Quads { get; } = new();

    /// <summary>How many of the runs belong to the world. The others are drawn over its light effects.</summary>
    public int WorldRuns { get; set; }

    /// <summary>The light where no lamp reaches.</summary>
    public Color Ambient { get; set; } = Color.White;
    public List<LightSpot> Lights { get; } = [];

    public PostValues Post { get; set; } = new();

    /// <summary>From <see cref="Drawing.Quality"/>.</summary>
    public int Quality { get; set; } = Drawing.QualityLevels.Count - 1;
    public Color Background { get; set; } = Color.Black;

    public void Clear()
    {
        Quads.Clear();
        Lights.Clear();
        WorldRuns = 0;
    }

    /// <summary>Everything that is added after this is drawn over the world's light effects.</summary>
    public void EndWorld()
    {
        Quads.EndWorld();
        WorldRuns = Quads.Runs.Count;
    }

    public void End() => Quads.End();
}

/// <summary>
/// A lamp in screen coordinates (-1 to 1). It is blended with the ambient light and not added to it, so that two lamps do
/// not overexpose a face.
/// </summary>
/// <param name="Color">The light at its centre, as a multiplier up to 1.25. Alpha is its strength.</param>
/// <param name="Inner">The fraction of the radius that is fully lit.</param>
/// <param name="Air">How much the air around it glows.</param>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct LightSpot(Vector2 At, Vector2 Radius, Color Color, float Inner, float Air);

/// <summary>Effects on the finished world, before the interface is drawn.</summary>
public readonly record struct PostValues()
{
    public float Bloom { get; init; } = 1;
    public float Vignette { get; init; } = 0.16f;
    public float Contrast { get; init; } = 0.25f;
    public float Saturation { get; init; } = 1;
    public Color Tint { get; init; } = Color.White;

    public static PostValues Lerp(in PostValues from, in PostValues to, float t) => new()
    {
        Bloom = float.Lerp(from.Bloom, to.Bloom, t),
        Vignette = float.Lerp(from.Vignette, to.Vignette, t),
        Contrast = float.Lerp(from.Contrast, to.Contrast, t),
        Saturation = float.Lerp(from.Saturation, to.Saturation, t),
        Tint = Color.Lerp(from.Tint, to.Tint, t),
    };
}
