/*
 * Holds the flat extents that colliders measure through Of, which boxes a posed shape using the
 * center-and-size constructor, and that Body.LeaveSolid tests with Overlaps before comparing edges
 * for depth.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fenholt.Engine;

/// <summary>An axis-aligned box in the play plane. Physics ignores depth.</summary>
public readonly record struct Bounds(float MinX, float MinY, float MaxX, float MaxY)
{
    /// <summary>Overlaps nothing.</summary>
    public static readonly Bounds Nowhere = new(
        float.PositiveInfinity, float.PositiveInfinity, float.NegativeInfinity, float.NegativeInfinity);

    public Bounds(Vector3 center, Vector3 size)
        : this(center.X - size.X / 2, center.Y - size.Y / 2, center.X + size.X / 2, center.Y + size.Y / 2) { }

    public Vector3 Min => new(MinX, MinY, 0);
    public Vector3 Max => new(MaxX, MaxY, 0);

    /// <summary>
    /// Points on an edge count as inside, whereas Overlaps excludes shared edges.
    /// </summary>
    public bool Contains(Vector3 point) =>
        point.X >= MinX && point.X <= MaxX && point.Y >= MinY && point.Y <= MaxY;

    /// <summary>
    /// Strict comparisons mean that boxes which merely share an edge do not overlap, so Body leaves
    /// a resting body slightly sunk.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Overlaps(in Bounds other) =>
        MinX < other.MaxX && other.MinX < MaxX && MinY < other.MaxY && other.MinY < MaxY;

    /// <summary>The axis-aligned box around a box that was moved, rotated and scaled.</summary>
    public static Bounds Of(Vector3 center, Vector3 size, in Matrix4x4 pose)
    {
        // Absolute values stop turned or mirrored axes from cancelling out: a 4 by 2 box turned by
        // 90 degrees becomes 2 wide and 4 high.
        var width = MathF.Abs(pose.M11) * size.X + MathF.Abs(pose.M21) * size.Y;
        var height = MathF.Abs(pose.M12) * size.X + MathF.Abs(pose.M22) * size.Y;
        return new Bounds(Vector3.Transform(center, pose), new Vector3(width, height, 0));
    }
}
