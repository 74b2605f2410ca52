using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A visible part of an interface element. It can block the pointer from what is behind it.</summary>
public abstract class Graphic : PictureRenderer
{
    UIRect? _rect;

    /// <summary>If false, the pointer passes through. It also passes through if the graphic is fully transparent.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>The corners of the area that reacts to the pointer, in the element's own units. Empty: the whole rectangle.</summary>
    public Vector2[] HitShape { get; set; } = [];

    public UIRect Area => _rect ??= Object.Get<UIRect>() ?? Object.Add<UIRect>();

    public override Rect LocalBounds => Area.Rect;

    protected override void OnCreated() => _ = Area;

    internal override bool IsSeen(in View view) => Color.A > 0 && IsNear(view);

    internal virtual bool Takes(Vector2 point) => TakesPointer && Color.A > 0 && Covers(Transform, Area.Rect, point) && IsInShape(point);

    /// <summary>Skips panels that wait outside the screen. The margin is for letters and pictures that reach out of their rectangle.</summary>
    bool IsNear(in View view)
    {
        var (middle, size) = (Area.Rect.Center, Area.Rect.Size);
        return size.X <= 0 || size.Y <= 0 || view.Sees(Bounds.Of(new Vector3(middle, 0), new Vector3(size * 2, 0), Transform.ToWorld), Transform.Position.Z);
    }

    bool IsInShape(Vector2 point)
    {
        if (HitShape.Length == 0) return true;
        var (local, isInside) = (Transform.PointToLocal(new Vector3(point, 0)), false);
        for (var (i, before) = (0, HitShape.Length - 1); i < HitShape.Length; before = i++)
        {
            var (a, b) = (HitShape[i], HitShape[before]);
            if (a.Y > local.Y != b.Y > local.Y && local.X < (b.X - a.X) * (local.Y - a.Y) / (b.Y - a.Y) + a.X) isInside = !isInside;
        }
        return isInside;
    }

    /// <summary>Whether a point lies on a rectangle of an object. The point is in the coordinates of the canvas or the world.</summary>
    internal static bool Covers(Transform transform, Rect rect, Vector2 point)
    {
        var pose = transform.ToWorld;
        var (x, y) = (point.X - pose.M41, point.Y - pose.M42);
        var size = pose.M11 * pose.M22 - pose.M12 * pose.M21;
        return size != 0 && rect.Contains(new Vector2(pose.M22 * x - pose.M21 * y, pose.M11 * y - pose.M12 * x) / size);
    }
}

/// <summary>Invisible, but reacts to the pointer: for areas that are larger than their picture.</summary>
public sealed class HitArea : Graphic
{
    protected internal override void Draw(QuadBatch quads) { }
}

/// <summary>Cuts off everything below it at its rectangle, or at the soft edges of a picture.</summary>
public sealed class ClipArea : Component
{
    Mask? _shape;

    public string Picture { get; init; } = "white";

    internal bool Covers(Vector2 point) => Object.Get<UIRect>() is { } area && Graphic.Covers(Transform, area.Rect, point);

    internal Mask Shape(in View view)
    {
        _shape ??= new Mask(World.Drawing.Art?.Sprite(Picture) ?? World.Drawing.White, inverted: false);
        // The mask has the size of its picture, so the plane is scaled until the picture fills the rectangle.
        var (area, picture) = (Object.Get<UIRect>()?.Rect ?? default, _shape.Sprite.Bounds);
        var scale = area.Size / picture.Size;
        var pose = Matrix3x2.CreateScale(scale);
        pose.Translation = area.Min - picture.Min * scale;
        _shape.FromScreen = Surface.Of(Transform.ToWorld, view.ToScreen).Then(pose).FromScreen();
        return _shape;
    }
}
