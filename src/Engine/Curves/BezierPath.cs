using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A curve through points in space, each with two Bézier handles.</summary>
public sealed class BezierPath(params BezierPath.Knot[] knots)
{
    public readonly record struct Knot(Vector3 At, Vector3 Arriving, Vector3 Leaving);

    /// <summary>An arch from its left foot over its top to its right foot.</summary>
    public static BezierPath Arch(Vector3 left, Vector3 top, Vector3 right)
    {
        // The handle length that comes closest to a quarter of an ellipse.
        const float round = 0.5523f;
        var (up, across) = (top.Y - left.Y, Vector3.UnitX);
        return new BezierPath(
            new Knot(left, left, left + new Vector3(0, up * round, 0)),
            new Knot(top, top - across * (top.X - left.X) * round, top + across * (right.X - top.X) * round),
            new Knot(right, right + new Vector3(0, (top.Y - right.Y) * round, 0), right));
    }

    /// <summary>The point at a fraction of the path from 0 to 1. Other values wrap around.</summary>
    public Vector3 At(float t)
    {
        if (t is < 0 or > 1) t -= MathF.Floor(t);
        var place = t * (knots.Length - 1);
        var first = Math.Min((int)place, knots.Length - 2);
        var (from, to) = (knots[first], knots[first + 1]);
        var u = place - first;
        var v = 1 - u;
        return v * v * v * from.At + 3 * v * v * u * from.Leaving + 3 * v * u * u * to.Arriving + u * u * u * to.At;
    }
}
