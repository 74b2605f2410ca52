using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// The place of an interface element: a rectangle anchored to points of its parent's. The object's own position is the
/// rectangle's pivot, so that elements can be moved and tweened like all other objects.
/// </summary>
public sealed class UIRect : Component
{
    Vector2 _anchorMin = Anchors.Center, _anchorMax = Anchors.Center, _pivot = Anchors.Center;
    Vector2 _position, _size = new(100, 100);
    Vector2 _anchorPoint;
    bool _isArranged;

    /// <summary>The point of the parent, from 0 to 1, to which the lower left corner is anchored.</summary>
    public Vector2 AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value); }

    /// <summary>The point of the parent, from 0 to 1, to which the upper right corner is anchored.</summary>
    public Vector2 AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value); }

    /// <summary>The point of the rectangle that is at the object's position. Rotation and scale are about this point.</summary>
    public Vector2 Pivot { get => _pivot; set => Set(ref _pivot, value); }

    /// <summary>Sets both anchors and the pivot to one point. At position (0, 0) the element then touches that corner or side.</summary>
    public Vector2 Anchor
    {
        init => _anchorMin = _anchorMax = _pivot = value;
    }

    /// <summary>Covers the whole parent. A negative size leaves a margin.</summary>
    public bool Fills
    {
        init
        {
            if (value) (_anchorMin, _anchorMax, _size) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        }
    }

    /// <summary>The offset from the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => Object is null ? _position : Flat(Transform.LocalPosition) - _anchorPoint;
        set
        {
            _position = value;
            if (Object is not null) MoveTo(_anchorPoint + value);
        }
    }

    /// <summary>The size in addition to the area between the anchors. It is the whole size if both anchors are one point.</summary>
    public Vector2 Size { get => _size; set => Set(ref _size, value); }

    /// <summary>The rectangle around the pivot, in the element's own units.</summary>
    public Rect Rect { get; private set; }

    public float Width => Rect.Width;
    public float Height => Rect.Height;

    internal override void OnAttached()
    {
        if (_position != Vector2.Zero) MoveTo(_position);
        Rect = RectOf(_size);
    }

    protected override void OnCreated() => Arrange();

    /// <summary>Adapts this element and all below it to the rectangle above.</summary>
    internal void Arrange()
    {
        if (Object.Get<Canvas>() is { CoversScreen: true } canvas)
        {
            Resize(RectOf(canvas.FitScreen()));
            return;
        }
        var parent = ParentRect;
        var anchorPoint = AnchorPointIn(parent);
        if (anchorPoint != _anchorPoint)
        {
            MoveTo(Flat(Transform.LocalPosition) + anchorPoint - _anchorPoint);
            _anchorPoint = anchorPoint;
        }
        Resize(RectOf(SizeIn(parent)));
    }

    internal void ChangeParent(bool keepsPlace)
    {
        if (keepsPlace) _anchorPoint = AnchorPointIn(ParentRect);
        Arrange();
    }

    Rect ParentRect => Transform.Parent?.Object.Get<UIRect>()?.Rect ?? default;

    Vector2 AnchorPointIn(Rect parent) => parent.Min + parent.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot);

    Vector2 SizeIn(Rect parent) => parent.Size * (_anchorMax - _anchorMin) + _size;

    Rect RectOf(Vector2 size) => new(-_pivot.X * size.X, -_pivot.Y * size.Y, size.X, size.Y);

    void Resize(Rect rect)
    {
        if (_isArranged && rect == Rect) return;
        (Rect, _isArranged) = (rect, true);
        foreach (var child in Transform.Children) child.Object.Get<UIRect>()?.Arrange();
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        if (Object is null) return;
        if (_isArranged) Arrange();
        else Rect = RectOf(_size);
    }

    void MoveTo(Vector2 place) => Transform.LocalPosition = new Vector3(place, Transform.LocalPosition.Z);

    static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}

/// <summary>Points of a rectangle, as fractions of its width and height.</summary>
public static class Anchors
{
    public static readonly Vector2 TopLeft = new(0, 1), Top = new(0.5f, 1), TopRight = new(1, 1);
    public static readonly Vector2 Left = new(0, 0.5f), Center = new(0.5f, 0.5f), Right = new(1, 0.5f);
    public static readonly Vector2 BottomLeft = new(0, 0), Bottom = new(0.5f, 0), BottomRight = new(1, 0);
}
