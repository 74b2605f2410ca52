using System.Numerics;

namespace Fenholt.Engine;

public enum FillKind
{
    None,
    /// <summary>From left to right.</summary>
    Across,
    /// <summary>From bottom to top.</summary>
    Up,
    /// <summary>Clockwise from the top.</summary>
    Round,
}

/// <summary>A picture stretched over the element, except for its margins.</summary>
public sealed class Image : Graphic
{
    /// <summary>Interface units per unit of the pictures.</summary>
    const float Scale = 100;

    /// <summary>The picture's name in the art library.</summary>
    public string Picture
    {
        get;
        set
        {
            field = value;
            if (Object?.Scene is not null) Load(World);
        }
    } = "";

    public Sprite? Sprite { get; set; }

    /// <summary>Shows the picture as large as fits instead of stretching it.</summary>
    public bool KeepsAspect { get; set; }

    /// <summary>Scales the margins of the picture.</summary>
    public float EdgeScale { get; set; } = 1;

    public FillKind Fill { get; set; }

    /// <summary>The visible fraction of the picture, from 0 to 1.</summary>
    public float FillAmount { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    public bool FlipX { get; set; }

    internal override IEnumerable<string> Pictures => [Picture];

    internal override void JoinSystem(World world)
    {
        if (Sprite is null) Load(world);
        base.JoinSystem(world);
    }

    void Load(World world)
    {
        if (Picture.Length > 0) Sprite = world.Drawing.Art?.Sprite(Picture);
    }

    protected internal override void Draw(QuadBatch quads)
    {
        var sprite = Sprite ?? World.Drawing.White;
        var ink = quads.Ink(PaintOf(glows: false));
        var surface = quads.SurfaceOf(Transform);
        if (FlipX) surface = surface.Then(Matrix3x2.CreateScale(-1, 1, new Vector2(Area.Rect.Center.X, 0)));
        var at = KeepsAspect ? FittedInto(Area.Rect, sprite.Box.Size) : Area.Rect;
        if (Fill == FillKind.Round) quads.AddArc(sprite, surface.Then(OnTo(at, sprite)), FillAmount, ink);
        else if (ShownShare is var share && share != Vector2.One) DrawPart(quads, surface, sprite, at, share, ink);
        else if (sprite.Slices != default) quads.AddSliced(sprite, surface, at, ink, Scale * EdgeScale);
        else quads.AddBoxed(sprite, surface, at, ink);
    }

    /// <summary>The visible fraction of width and height, for gauges and for panels that slide open.</summary>
    Vector2 ShownShare => (Fill, Material) switch
    {
        (FillKind.Across, _) => new(FillAmount, 1),
        (FillKind.Up, _) => new(1, FillAmount),
        (_, { SplitOffset: >= 0 } panel) => new(MathF.Min(panel.SplitOffset, 1), 1),
        _ => Vector2.One,
    };

    void DrawPart(QuadBatch quads, in Surface surface, Sprite sprite, Rect at, Vector2 share, in Ink ink)
    {
        if (share.X <= 0 || share.Y <= 0) return;
        var shown = new Rect(at.X, at.Y, at.Width * share.X, at.Height * share.Y);
        if (sprite.Slices != default) quads.AddSliced(sprite, surface, shown, ink, Scale * EdgeScale);
        else quads.Add(sprite.Page, sprite.Area.Part(0, 0, share.X, share.Y), surface, shown, ink, ink);
    }

    static Rect FittedInto(Rect area, Vector2 size)
    {
        var scale = MathF.Min(area.Width / size.X, area.Height / size.Y);
        return Rect.Around(area.Center, size * scale);
    }

    static Matrix3x2 OnTo(Rect at, Sprite sprite)
    {
        var scale = at.Size / sprite.Box.Size;
        var pose = Matrix3x2.CreateScale(scale);
        pose.Translation = at.Min - sprite.Box.Min * scale;
        return pose;
    }
}
