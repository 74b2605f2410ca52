/*
 * Picks one of six ways to draw a sprite and hands the result to the batch. The sprite is either
 * assigned directly or looked up in the art library by its Picture name, on joining the world or
 * when the name changes inside a scene. Draw places a surface from the transform, mirrors it for
 * the flips and takes the first case that applies, so a repeated picture ignores the size and
 * material cases below it.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Shows one picture.</summary>
public class SpriteRenderer : PictureRenderer
{
    Sprite? _sprite;

    /// <summary>The picture's name in the art library. Empty: none.</summary>
    public string Picture
    {
        get;
        set
        {
            field = value;
            // Outside a scene only the name is stored; JoinSystem looks it up later if no sprite
            // is set by then.
            if (Object?.Scene is not null) Load(World);
        }
    } = "";

    public Sprite? Sprite
    {
        get => _sprite;
        set
        {
            if (_sprite == value) return;
            _sprite = value;
            ForgetBounds();
        }
    }

    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>Stretches the picture to this size, except for its margins. Zero: its own size.</summary>
    public Vector2 Size { get; set; }

    /// <summary>Repeats the picture endlessly to the left and right.</summary>
    public bool Repeats { get; set; }

    /// <summary>Makes it fully bright regardless of the light, and adds it to the bloom.</summary>
    public bool Glows { get; set; }

    /// <summary>How much its top and its foot fade into the haze.</summary>
    public (float Top, float Foot) Haze { get; set; }

    public override Rect LocalBounds
    {
        get
        {
            if (_sprite is null) return default;
            var bounds = Size == Vector2.Zero ? _sprite.Bounds : Rect.Around(Vector2.Zero, Size);
            // A flip mirrors around the pivot, so the opposite edge becomes the start: a range
            // from -1 to 2 turns into -2 to 1.
            return new Rect(
                FlipX ? -bounds.Right : bounds.X, FlipY ? -bounds.Top : bounds.Y, bounds.Width, bounds.Height);
        }
    }

    /// <summary>
    /// LocalBounds covers a single copy, so an endless row skips the base test.
    /// </summary>
    internal override bool IsSeen(in View view) =>
        _sprite is not null && Color.A > 0 && (Repeats || base.IsSeen(view));

    internal override IEnumerable<string> Pictures => [Picture];

    internal override void JoinSystem(World world)
    {
        // A sprite assigned before joining is kept, whatever Picture names.
        if (_sprite is null) Load(world);
        base.JoinSystem(world);
    }

    void Load(World world) => Sprite = Picture.Length > 0 ? world.Drawing.Art?.Sprite(Picture) : null;

    protected internal override void Draw(QuadBatch quads)
    {
        if (_sprite is null) return;
        var paint = PaintOf(Glows);
        var surface = quads.SurfaceOf(Transform);
        if (FlipX || FlipY) surface = surface.Then(Matrix3x2.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1));
        // The order decides when several settings are present. An Arc2 of 90 passes 0.75 to
        // AddArc; an Arc2 of 0 or a negative SplitOffset falls through to the next case.
        if (Repeats) DrawRow(quads, surface, paint);
        else if (Size != Vector2.Zero) quads.AddSliced(_sprite, surface, Rect.Around(Vector2.Zero, Size), quads.Ink(paint));
        else if (Material is { Arc2: > 0 } cut) quads.AddArc(_sprite, surface, 1 - cut.Arc2 / 360, quads.Ink(paint));
        else if (Material is { SplitOffset: >= 0 } panel) DrawOpened(quads, surface, paint, panel.SplitOffset);
        else if (Haze == default) quads.Add(_sprite, surface, quads.Ink(paint));
        else DrawHazed(quads, surface, _sprite.Bounds, paint);
    }

    void DrawHazed(QuadBatch quads, in Surface surface, Rect at, Paint paint)
    {
        // Each Ink call must follow the haze value meant for it, first the top's, then the foot's.
        paint.Haze = Haze.Top;
        var top = quads.Ink(paint);
        paint.Haze = Haze.Foot;
        quads.Add(_sprite!, surface, at, top, quads.Ink(paint));
    }

    void DrawRow(QuadBatch quads, in Surface surface, Paint paint)
    {
        var bounds = _sprite!.Bounds;
        var (left, right) = quads.SeenAlong(surface);
        // Copy i starts at bounds.Left + i * Width. With Left -2, Width 4 and a visible range from
        // -7 to 9, i runs from -2 to 2.
        var first = (int)MathF.Floor((left - bounds.Left) / bounds.Width);
        var last = (int)MathF.Floor((right - bounds.Left) / bounds.Width);
        for (var i = first; i <= last; i++) DrawHazed(quads, surface, bounds.MovedBy(new Vector2(i * bounds.Width, 0)), paint);
    }

    void DrawOpened(QuadBatch quads, in Surface surface, in Paint paint, float share)
    {
        share = Math.Clamp(share, 0, 1);
        if (share == 0) return;
        // The quad and its atlas part shrink by the same share, so the picture is cut off rather
        // than squeezed: at 0.25, a width of 4 becomes 1 and shows the left quarter.
        var at = _sprite!.Bounds with { Width = _sprite.Bounds.Width * share };
        var ink = quads.Ink(paint);
        quads.Add(_sprite.Page, _sprite.Area.Part(0, 0, share, 1), surface, at, ink, ink);
    }
}
