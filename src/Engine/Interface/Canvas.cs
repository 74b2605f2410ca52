using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Draws the interface elements below it in the order of their tree, as one entry of the sorted draw list. All canvases on the
/// screen share one coordinate system, so that elements can move from one to another. A nested canvas is drawn separately, in
/// its own order.
/// </summary>
public sealed class Canvas : Renderer
{
    /// <summary>The height of the screen in the coordinates that all canvases share.</summary>
    public const float SharedHeight = 1080;

    float _match = 1;

    /// <summary>The screen size that it was last fitted to. The size may change while the canvas is disabled.</summary>
    Vector2 _screen;

    public Canvas() => Layer = SortingLayer.UI;

    /// <summary>Whether it stands in the world, as large as its rectangle, instead of covering the screen.</summary>
    public bool InWorld { get; init; }

    /// <summary>For controls that are shown during play: a click does not select them, so that the keys stay with the game.</summary>
    public bool LeavesKeysFree { get; set; }

    /// <summary>The screen size for which its elements are designed.</summary>
    public Vector2 ReferenceSize { get; init; } = new(1920, SharedHeight);

    /// <summary>How it fits a screen of other proportions: 0 keeps the whole reference width, 1 the whole height.</summary>
    public float Match
    {
        get => _match;
        set
        {
            _match = value;
            if (Object?.Scene is not null) Object.Get<UIRect>()?.Arrange();
        }
    }

    /// <summary>The camera for converting world positions. Null: the current one.</summary>
    public Camera? WorldCamera { get; set; }

    public override Rect LocalBounds => Object.Get<UIRect>()?.Rect ?? default;

    /// <summary>The outermost canvas around it, or itself.</summary>
    internal Canvas Root => Transform.Parent?.Object.GetAbove<Canvas>()?.Root ?? this;
    internal bool CoversScreen => !InWorld && Root == this;

    /// <summary>Converts a world position to the coordinates of the elements.</summary>
    public Vector3 FromWorld(Vector3 point)
    {
        if (Root.InWorld) return point;
        var camera = WorldCamera.Alive() ? WorldCamera : World.Drawing.Camera;
        return camera is null ? default : new Vector3(World.Interface.FromPixels(camera.WorldToScreen(point)), 0);
    }

    /// <summary>The world position, at this depth, that is seen behind an element's position.</summary>
    public Vector3 ToWorld(Vector3 point, float atZ = 0)
    {
        if (Root.InWorld) return point;
        var camera = WorldCamera.Alive() ? WorldCamera : World.Drawing.Camera;
        return camera is null ? default : camera.ScreenToWorld(World.Interface.ToPixels(new(point.X, point.Y)), atZ);
    }

    protected override void OnCreated()
    {
        if (Object.Get<UIRect>() is null) Object.Add<UIRect>();
    }

    internal override void JoinSystem(World world)
    {
        base.JoinSystem(world);
        world.Interface.Add(this);
        world.Drawing.Regroup(Object);
        if (CoversScreen && _screen != world.Interface.Size) Object.Get<UIRect>()?.Arrange();
    }

    internal override void LeaveSystem(World world)
    {
        base.LeaveSystem(world);
        world.Interface.Remove(this);
        if (IsDestroyed) world.Drawing.Regroup(Object);
    }

    internal override bool IsSeen(in View view) => true;

    /// <summary>Scales the canvas so that its reference size fits the screen, and returns the resulting size.</summary>
    internal Vector2 FitScreen()
    {
        _screen = World.Interface.Size;
        var (across, up) = (_screen.X / ReferenceSize.X, _screen.Y / ReferenceSize.Y);
        var scale = MathF.Pow(across, 1 - _match) * MathF.Pow(up, _match);
        Transform.LocalScale = new Vector3(scale, scale, 1);
        return _screen / scale;
    }

    protected internal override void Draw(QuadBatch quads)
    {
        var drawing = World.Drawing;
        var (world, tint) = (drawing.View, quads.Tint);
        if (!Root.InWorld) drawing.View = World.Interface.View;
        quads.Tint = tint * CanvasGroup.TintAbove(Transform);
        DrawBranch(Object, quads);
        (drawing.View, quads.Tint) = (world, tint);
    }

    void DrawBranch(SceneObject branch, QuadBatch quads)
    {
        if (!branch.ActiveInHierarchy) return;
        var (tint, mask) = (quads.Tint, quads.Mask);
        var components = branch.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is Canvas other && other != this)
            {
                quads.Tint = tint;
                return;
            }
            if (components[i] is CanvasGroup { IsActiveAndEnabled: true } group) quads.Tint = tint * group.Color;
        }
        if (quads.Tint.A > 0 && DrawOwn(branch, quads))
        {
            var children = branch.Transform.ChildList;
            for (var i = 0; i < children.Count; i++) DrawBranch(children[i].Object, quads);
        }
        (quads.Tint, quads.Mask) = (tint, mask);
    }

    /// <summary>Returns false if this has drawn everything below it, too.</summary>
    bool DrawOwn(SceneObject target, QuadBatch quads)
    {
        var components = target.ComponentList;
        ClipArea? clip = null;
        for (var i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case Canvas or { IsActiveAndEnabled: false }:
                    break;
                case SortingGroup group:
                    World.Drawing.DrawOne(group, quads);
                    return false;
                case Renderer renderer:
                    World.Drawing.DrawOne(renderer, quads);
                    break;
                case ClipArea area:
                    clip = area;
                    break;
            }
        }
        if (clip is not null) quads.Mask = clip.Shape(World.Drawing.View);
        return true;
    }

    /// <summary>The top-most element at this point that reacts to the pointer.</summary>
    internal SceneObject? Find(Vector2 point) => CanvasGroup.LetsPointerReach(Transform) ? FindIn(Object, point) : null;

    SceneObject? FindIn(SceneObject branch, Vector2 point)
    {
        if (!branch.ActiveInHierarchy) return null;
        var components = branch.ComponentList;
        var isCut = false;
        for (var i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case Canvas other when other != this:
                case CanvasGroup { IsActiveAndEnabled: true, TakesPointer: false }:
                    return null;
                case ClipArea { IsActiveAndEnabled: true } clip:
                    isCut = !clip.Covers(point);
                    break;
            }
        }
        var children = branch.Transform.ChildList;
        for (var i = children.Count - 1; i >= 0 && !isCut; i--)
            if (FindIn(children[i].Object, point) is { } found)
                return found;
        for (var i = components.Count - 1; i >= 0; i--)
            if (components[i] is Graphic { IsActiveAndEnabled: true } graphic && graphic.Takes(point))
                return branch;
        return null;
    }
}
