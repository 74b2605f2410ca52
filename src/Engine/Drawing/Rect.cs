/*
 * Stores only the lower left corner and the size and computes edges and centre from them on each
 * read, so a changed rectangle is always a new value.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>An axis-aligned rectangle with y pointing up. X and Y are its lower left corner.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Left => X;
    public float Right => X + Width;
    public float Bottom => Y;
    public float Top => Y + Height;
    public Vector2 Min => new(X, Y);
    public Vector2 Max => new(X + Width, Y + Height);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    /// <summary>
    /// Does not sort the corners: a min above or right of max gives a negative size.
    /// </summary>
    public static Rect Between(Vector2 min, Vector2 max) => new(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    public static Rect Around(Vector2 center, Vector2 size) => new(center.X - size.X / 2, center.Y - size.Y / 2, size.X, size.Y);

    /// <summary>
    /// Points on all four edges count as inside.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= X && point.X <= Right && point.Y >= Y && point.Y <= Top;
    /// <summary>
    /// Strict comparisons, so rectangles that only share an edge do not overlap: with X 0 and Width
    /// 1 beside X 1, 1 &lt; 1 fails.
    /// </summary>
    public bool Overlaps(Rect other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;
    public Rect Grown(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);
    public Rect MovedBy(Vector2 offset) => new(X + offset.X, Y + offset.Y, Width, Height);
}
