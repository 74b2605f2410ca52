using System.Numerics;
using System.Runtime.InteropServices;

namespace Fenholt.Engine;

[StructLayout(LayoutKind.Sequential)]
public readonly struct Vertex
{
    public const int Size = 32;

    readonly float _x, _y, _distance;
    readonly ushort _u, _v;
    readonly Ink _ink;

    internal Vertex(Vector4 at, ushort u, ushort v, in Ink ink)
    {
        (_x, _y, _distance, _u, _v) = (at.X, at.Y, at.Z, u, v);
        _ink = ink;
    }

    Vertex(in Vertex picture, in Ink ink)
    {
        this = picture;
        _ink = ink;
    }

    internal Vertex InFrontOf(int quads) => new(this, _ink.InFrontOf(quads));

    Vertex(in Vertex picture, in Ink ink, Vector2 offset)
    {
        this = picture;
        _x += offset.X * _distance;
        _y += offset.Y * _distance;
        _ink = ink;
    }

    /// <summary>A moved silhouette. Glowing parts have none.</summary>
    internal Vertex AsRim(Color color, Vector2 offset) =>
        new(this, _ink.Blooms ? default : _ink.Silhouette(color), offset);
}

/// <summary>Quads that are shown by one draw call. Runs without lamp light use a cheaper one.</summary>
public readonly record struct QuadRun(int First, int Count, bool IsLit, Mask? Mask);

/// <summary>
/// Collects the quads of a frame in drawing order. Adding does not allocate once the buffers have grown to the size of the
/// scene. Opaque pieces of large pictures are collected separately. They are drawn first, nearest first, so that the pixels
/// behind them are skipped.
/// </summary>
public sealed class QuadBatch
{
    Vertex[] _vertices = new Vertex[4 * 1024];
    readonly List<QuadRun> _runs = [];
    readonly List<QuadRun> _solidRuns = [];
    int _runStart;
    Mask? _mask;
    bool _isFar;
    SolidPiece[] _solids = new SolidPiece[256];
    int _solidCount;
    bool _takesSolids;

    /// <summary>Quads in drawing order, without the opaque pieces.</summary>
    public int Count { get; private set; }

    /// <summary>The opaque pieces. They are drawn first, with a depth test, so that each pixel is drawn once.</summary>
    public IReadOnlyList<QuadRun> SolidRuns => _solidRuns;
    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, (Count + _solidCount) * 4);
    public IReadOnlyList<QuadRun> Runs => _runs;

    /// <summary>Converts from the world to the screen. A canvas sets its own matrix while it draws.</summary>
    public Matrix4x4 ToScreen { get; set; } = Matrix4x4.Identity;

    /// <summary>The light where no lamp reaches.</summary>
    public Color Ambient { get; set; } = Color.White;

    /// <summary>The colour of the haze.</summary>
    public Color Haze { get; set; } = Color.White;

    /// <summary>The height of the screen in pixels, so that text can be drawn as sharp as the screen allows.</summary>
    public float PixelHeight { get; set; } = 720;
    public float PixelAspect { get; set; } = 16 / 9f;

    /// <summary>Multiplies every picture: the combined colour of the groups around it.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Whether lamps light what is drawn now.</summary>
    public bool IsLit { get; private set; } = true;

    /// <summary>Shows the following quads only inside the mask.</summary>
    public Mask? Mask
    {
        get => _mask;
        set
        {
            if (_mask == value) return;
            EndRun();
            _mask = value;
        }
    }

    public Surface SurfaceOf(Transform transform) => Surface.Of(transform.ToWorld, ToScreen);

    /// <summary>The colour values of a picture, including the light of the current layer.</summary>
    public Ink Ink(in Paint paint)
    {
        if (IsLit && Tint == Color.White) return new Ink(paint, Color.White, Haze);
        var unlit = paint;
        unlit.Tint *= Tint;
        if (IsLit) return new Ink(unlit, Color.White, Haze);
        unlit.Lit = 0;
        return new Ink(unlit, _isFar ? Color.Lerp(Color.White, Ambient, paint.Lit) : Color.White, Haze);
    }

    /// <summary>Distant layers get daylight, but no lamp light. Sky and interface are always fully bright.</summary>
    public void LightFrom(SortingLayer layer)
    {
        if (IsLit != layer.IsLit()) EndRun();
        (IsLit, _isFar) = (layer.IsLit(), layer == SortingLayer.Far);
    }

    /// <summary>How many pixels a unit of the surface covers at its origin.</summary>
    public float PixelsPerUnit(in Surface surface) =>
        new Vector2(surface.Up.X * PixelAspect, surface.Up.Y).Length() / MathF.Abs(surface.Origin.Z) * PixelHeight / 2;

    /// <summary>The visible part of an upright surface, in its own x.</summary>
    public (float Left, float Right) SeenAlong(in Surface surface)
    {
        var (from, along) = (surface.Origin, surface.Right);
        var left = (-from.Z - from.X) / (along.X + along.Z);
        var right = (from.Z - from.X) / (along.X - along.Z);
        return left < right ? (left, right) : (right, left);
    }

    public void Add(Sprite sprite, in Surface surface, in Ink ink) => Add(sprite, surface, sprite.Bounds, ink);

    /// <summary>Stretches the picture over a rectangle of the surface.</summary>
    public void Add(Sprite sprite, in Surface surface, Rect at, in Ink ink) => Add(sprite, surface, at, ink, ink);

    /// <summary>Fits the whole drawn area into a rectangle, so that icons keep their empty margin.</summary>
    public void AddBoxed(Sprite sprite, in Surface surface, Rect at, in Ink ink)
    {
        var (box, bounds) = (sprite.Box, sprite.Bounds);
        var (x, y) = (at.Width / box.Width, at.Height / box.Height);
        Add(sprite, surface, new Rect(
            at.X + (bounds.X - box.X) * x, at.Y + (bounds.Y - box.Y) * y, bounds.Width * x, bounds.Height * y), ink);
    }

    public void Add(Sprite sprite, in Surface surface, Rect at, in Ink top, in Ink bottom)
    {
        var hides = _takesSolids && _mask is null && top.IsSolid && bottom.IsSolid;
        if (sprite.Pieces.Length > 0 && surface.IsUpright)
        {
            foreach (ref readonly var piece in sprite.Pieces.AsSpan())
                Put(hides && piece.IsSolid ? NextSolid() : Next(), piece, sprite, surface, at, top, bottom);
            return;
        }
        Add(sprite.Page, sprite.Area, surface, at, top, bottom);
        // The opaque cores are drawn before the picture itself, which saves drawing what a crowd hides.
        if (!hides) return;
        foreach (ref readonly var core in sprite.Cores.AsSpan()) Put(NextSolid(), core, sprite, surface, at, top, bottom);
    }

    public void Add(int page, AtlasArea area, in Surface surface, Rect at, in Ink top, in Ink bottom)
    {
        var lowerLeft = surface.Origin + surface.Right * at.X + surface.Up * at.Y;
        var (along, up) = (surface.Right * at.Width, surface.Up * at.Height);
        var (above, below) = (top.OnPage(page), bottom.OnPage(page));
        var quad = Next();
        quad[3] = new Vertex(lowerLeft + up, area.Left, area.Top, above);
        quad[2] = new Vertex(lowerLeft + along + up, area.Right, area.Top, above);
        quad[1] = new Vertex(lowerLeft + along, area.Right, area.Bottom, below);
        quad[0] = new Vertex(lowerLeft, area.Left, area.Bottom, below);
    }

    /// <summary>A quad with free corners, in order around it, for lines, wedges and bent surfaces.</summary>
    public void Add(Sprite sprite, in Surface surface, in Corner a, in Corner b, in Corner c, in Corner d)
    {
        var quad = Next();
        quad[3] = At(sprite, surface, d);
        quad[2] = At(sprite, surface, c);
        quad[1] = At(sprite, surface, b);
        quad[0] = At(sprite, surface, a);
    }

    /// <summary>Draws nine pieces: the corners keep their size, edges and middle stretch.</summary>
    public void AddSliced(Sprite sprite, in Surface surface, Rect at, in Ink ink, float scale = 1)
    {
        if (sprite.Slices == default)
        {
            Add(sprite, surface, at, ink);
            return;
        }
        var (slices, size) = (sprite.Slices, sprite.Bounds.Size);
        scale = MathF.Min(scale, MathF.Min(
            at.Width / MathF.Max(slices.Left + slices.Right, 1e-6f),
            at.Height / MathF.Max(slices.Top + slices.Bottom, 1e-6f)));
        Span<float> x = [at.Left, at.Left + slices.Left * scale, at.Right - slices.Right * scale, at.Right];
        Span<float> y = [at.Bottom, at.Bottom + slices.Bottom * scale, at.Top - slices.Top * scale, at.Top];
        Span<float> u = [0, slices.Left / size.X, 1 - slices.Right / size.X, 1];
        Span<float> v = [0, slices.Bottom / size.Y, 1 - slices.Top / size.Y, 1];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var piece = new Rect(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]);
                if (piece.Width <= 0 || piece.Height <= 0) continue;
                Add(sprite.Page, sprite.Area.Part(u[column], v[row], u[column + 1], v[row + 1]), surface, piece, ink, ink);
            }
        }
    }

    /// <summary>Draws a fraction of the picture, clockwise from its top like the hand of a clock.</summary>
    public void AddArc(Sprite sprite, in Surface surface, float share, in Ink ink)
    {
        const int Pieces = 8;
        var (bounds, color) = (sprite.Bounds, ink);
        var middle = new Corner(bounds.Center, new Vector2(0.5f), color);
        var last = RimPoint(0);
        for (var i = 1; i <= Pieces && (i - 1f) / Pieces < share; i++)
        {
            var next = RimPoint(MathF.Min((float)i / Pieces, share));
            Add(sprite, surface, middle, last, next, middle);
            last = next;
        }

        Corner RimPoint(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            var at = new Vector2(sin, cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)) / 2 + new Vector2(0.5f);
            return new Corner(bounds.Min + bounds.Size * at, at, color);
        }
    }

    internal void Clear()
    {
        (Count, _runStart, _solidCount) = (0, 0, 0);
        _mask = null;
        _takesSolids = true;
        _runs.Clear();
        _solidRuns.Clear();
    }

    /// <summary>Opaque pieces are only collected for the world. Everything over it is simply drawn in order.</summary>
    internal void EndWorld()
    {
        EndRun();
        _takesSolids = false;
    }

    /// <summary>Appends the opaque pieces to the other quads, nearest first.</summary>
    internal void End()
    {
        EndRun();
        Reserve(_solidCount);
        var start = Count;
        for (var i = 0; i < _solidCount; i++)
        {
            ref readonly var piece = ref _solids[_solidCount - 1 - i];
            for (var corner = 0; corner < 4; corner++)
                _vertices[(Count + i) * 4 + corner] = piece.Corners[corner].InFrontOf(piece.Place);
            if (i + 1 < _solidCount && _solids[_solidCount - 2 - i].IsLit == piece.IsLit) continue;
            _solidRuns.Add(new QuadRun(start, Count + i + 1 - start, piece.IsLit, null));
            start = Count + i + 1;
        }
    }

    internal void EndRun()
    {
        if (Count > _runStart) _runs.Add(new QuadRun(_runStart, Count - _runStart, IsLit, _mask));
        _runStart = Count;
    }

    /// <summary>Draws a coloured, slightly moved silhouette behind everything that was added since the given count.</summary>
    public void AddRim(int since, Color color, Vector2 offset)
    {
        var length = (Count - since) * 4;
        if (length == 0) return;
        Reserve(Count - since);
        var shapes = _vertices.AsSpan(since * 4, length);
        var pictures = _vertices.AsSpan(since * 4 + length, length);
        shapes.CopyTo(pictures);
        foreach (ref var vertex in shapes) vertex = vertex.AsRim(color, offset);
        Count += length / 4;
        for (var i = _solidCount - 1; i >= 0 && _solids[i].Place >= since; i--) _solids[i].Place += length / 4;
    }

    static void Put(Span<Vertex> quad, in SpritePiece piece, Sprite sprite, in Surface surface, Rect at, in Ink top, in Ink bottom)
    {
        var lowerLeft = surface.Origin + surface.Right * at.X + surface.Up * at.Y;
        var (along, up) = (surface.Right * at.Width, surface.Up * at.Height);
        var (above, below) = (top.OnPage(sprite.Page), bottom.OnPage(sprite.Page));
        // Neighbouring pieces compute their common corners in the same way, so that no gap opens between them.
        var (left, right, low, high) = (along * piece.Left, along * piece.Right, up * piece.Bottom, up * piece.Top);
        var area = sprite.Area.Part(piece.Left, piece.Bottom, piece.Right, piece.Top);
        var (upper, lower) = (below.Toward(above, piece.Top), below.Toward(above, piece.Bottom));
        quad[3] = new Vertex(lowerLeft + left + high, area.Left, area.Top, upper);
        quad[2] = new Vertex(lowerLeft + right + high, area.Right, area.Top, upper);
        quad[1] = new Vertex(lowerLeft + right + low, area.Right, area.Bottom, lower);
        quad[0] = new Vertex(lowerLeft + left + low, area.Left, area.Bottom, lower);
    }

    static Vertex At(Sprite sprite, in Surface surface, in Corner corner)
    {
        var place = surface.Origin + surface.Right * corner.At.X + surface.Up * corner.At.Y;
        var area = sprite.Area;
        return new Vertex(place,
            (ushort)(area.Left + (area.Right - area.Left) * corner.Share.X),
            (ushort)(area.Bottom - (area.Bottom - area.Top) * corner.Share.Y),
            corner.Ink.OnPage(sprite.Page));
    }

    Span<Vertex> Next()
    {
        Reserve(1);
        return _vertices.AsSpan(4 * Count++, 4);
    }

    Span<Vertex> NextSolid()
    {
        if (_solidCount == _solids.Length) Array.Resize(ref _solids, _solidCount * 2);
        ref var piece = ref _solids[_solidCount++];
        (piece.Place, piece.IsLit) = (Count, IsLit);
        return piece.Corners;
    }

    void Reserve(int quads)
    {
        if ((Count + quads) * 4 > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(_vertices.Length * 2, (Count + quads) * 4));
    }
}

/// <summary>An opaque quad, and how many of the other quads are behind it.</summary>
struct SolidPiece
{
    public QuadCorners Corners;
    public int Place;
    public bool IsLit;
}

[System.Runtime.CompilerServices.InlineArray(4)]
struct QuadCorners
{
    Vertex _first;
}

/// <summary>A corner of a free quad: its position on the surface and in the picture (0 to 1 from the lower left), and its colour.</summary>
public readonly record struct Corner(Vector2 At, Vector2 Share, Ink Ink);

/// <summary>A picture whose shape limits where others are drawn.</summary>
public sealed class Mask(Sprite sprite, bool inverted)
{
    public Sprite Sprite { get; } = sprite;

    /// <summary>Read before the frame is drawn, so that the picture is in the atlas by then.</summary>
    public int Page { get; } = sprite.Page;
    public AtlasArea Area { get; } = sprite.Area;
    public bool Inverted { get; } = inverted;

    /// <summary>Converts from the screen to the mask's own x and y.</summary>
    public Matrix4x4 FromScreen { get; internal set; }
}
