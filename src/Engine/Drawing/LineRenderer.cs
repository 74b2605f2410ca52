/*
 * Draws a strip of quads along the points given to SetPoints. Draw walks the points in order and
 * has Edge compute a left and a right corner at each, with width and colour taken from the point's
 * place in the sequence. Consecutive quads share an edge, so the strip has no gaps at bends.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A line through points that code sets, such as a bowstring.</summary>
public sealed class LineRenderer : Renderer
{
    Vector3[] _points = [];

    /// <summary>Whether points are world positions. If not, they are relative to the object.</summary>
    public bool InWorld { get; set; } = true;
    public float StartWidth { get; set; } = 0.05f;
    public float EndWidth { get; set; } = 0.05f;
    public Gradient Colors { get; set; } = new() { (0, Color.White) };
    public bool Glows { get; set; }

    public void SetPoints(ReadOnlySpan<Vector3> points)
    {
        // The points are copied, so the caller may reuse its buffer; the array is replaced when
        // the count changes.
        if (_points.Length != points.Length) _points = new Vector3[points.Length];
        points.CopyTo(_points);
        ForgetBounds();
    }

    public override Rect LocalBounds
    {
        get
        {
            if (_points.Length == 0) return default;
            // Inverted extremes, so that the first point sets both.
            var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
            foreach (var point in _points)
            {
                var at = InWorld ? Transform.PointToLocal(point) : point;
                (min, max) = (Vector2.Min(min, new Vector2(at.X, at.Y)), Vector2.Max(max, new Vector2(at.X, at.Y)));
            }
            return Rect.Between(min, max).Grown(MathF.Max(StartWidth, EndWidth));
        }
    }

    protected internal override void Draw(QuadBatch quads)
    {
        // A single point has no direction, and Edge would divide by zero.
        if (_points.Length < 2) return;
        // World points are used as they are, on a plane at the object's depth; their own Z is
        // ignored.
        var surface = InWorld
            ? Surface.Of(Matrix4x4.CreateTranslation(0, 0, Transform.Position.Z), quads.ToScreen)
            : quads.SurfaceOf(Transform);
        var white = World.Drawing.White;
        var last = Edge(0, quads);
        for (var i = 1; i < _points.Length; i++)
        {
            var next = Edge(i, quads);
            quads.Add(white, surface, last.Left, last.Right, next.Right, next.Left);
            last = next;
        }
    }

    (Corner Left, Corner Right) Edge(int index, QuadBatch quads)
    {
        // Counts points, not distance: the second of five is at 0.25 however far away it lies.
        var share = (float)index / (_points.Length - 1);
        // Inner points take the direction between both neighbours, which slants the edge at a
        // bend. The ends use themselves in place of the missing neighbour.
        var (before, after) = (_points[Math.Max(index - 1, 0)], _points[Math.Min(index + 1, _points.Length - 1)]);
        var way = new Vector2(after.X - before.X, after.Y - before.Y);
        // Normalizing a zero vector would give NaN, so coinciding neighbours pinch the line to no
        // width here.
        var side = way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new Vector2(-way.Y, way.X));
        // Half to each side of the point: a width of 0.05 moves each corner by 0.025.
        side *= float.Lerp(StartWidth, EndWidth, share) / 2;
        var at = new Vector2(_points[index].X, _points[index].Y);
        var ink = quads.Ink(new Paint { Tint = Colors.At(share), Lit = Glows ? 0 : 1, Bloom = Glows ? 0.9f : 0 });
        return (new Corner(at + side, Vector2.Zero, ink), new Corner(at - side, Vector2.Zero, ink));
    }
}
