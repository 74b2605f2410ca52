using System.Numerics;
using System.Runtime.InteropServices;

namespace Fenholt.Engine;

/// <summary>
/// Everything that a renderer needs for one picture, as plain data: the engine fills it without
/// knowing a graphics library, so it can be measured and tested without one.
/// </summary>
public sealed class Frame
{
    public int Width { get; set; } = 1280;
    public int Height { get; set; } = 720;

    public QuadBatch Quads { get; } = new();

    /// <summary>How many of the runs belong to the world; the others lie over its light effects untouched.</summary>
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

    /// <summary>What is added from now on lies over the world's light effects.</summary>
    public void EndWorld()
    {
        Quads.EndWorld();
        WorldRuns = Quads.Runs.Count;
    }

    public void End() => Quads.End();
}

/// <summary>
/// A lamp on the screen (-1 to 1), blended over the ambient light and not added to it,
/// so that two lamps never bleach a face.
/// </summary>
/// <param name="Color">The light in its middle, as a multiplier up to 1.25; alpha is its power.</param>
/// <param name="Inner">The share of the radius that is fully lit.</param>
/// <param name="Air">How much of it shows as a glow in the air.</param>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct LightSpot(Vector2 At, Vector2 Radius, Color Color, float Inner, float Air);

/// <summary>What happens to the finished world before the interface is laid over it.</summary>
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
