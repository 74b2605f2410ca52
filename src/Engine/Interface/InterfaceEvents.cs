/*
 * Routes the mouse to objects in two passes per frame. FindPointer must run first: it fits and
 * sorts the canvases, stores what lies under the pointer and decides whether the interface owns
 * the mouse button. RunFrame then turns that stored object and the button state into hover, press,
 * drag, release and scroll events, and ends with the frame of the Selection. Handlers are looked
 * up from the hit object upwards by HandlerOf and called by Tell. Selection comes back here to
 * send key presses and to ask whether a control is covered.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Sends pointer events to the object under the pointer. Also runs the selection by keys and gamepad.</summary>
public sealed class InterfaceEvents
{
    /// <summary>How far the pointer may move during a press, in canvas units, before it counts as a drag.</summary>
    const float DragDistance = 12;

    readonly World _world;
    /// <summary>
    /// Sorted from back to front by FindPointer, so searches run from the end. A canvas added since
    /// then sits at the end until the next sort.
    /// </summary>
    readonly List<Canvas> _canvases = [];
    readonly List<WorldTarget> _targets = [];
    Vector2 _screenSize;
    /// <summary>
    /// _under and _pressed are the objects that were hit. The other three are handlers found at or
    /// above a hit object, so they may be its ancestors.
    /// </summary>
    SceneObject? _under, _hovered, _pressed, _clickable, _dragged;
    bool _isInWorld, _pressedInWorld;
    Vector2 _pressedAt, _lastPoint;

    internal InterfaceEvents(World world)
    {
        _world = world;
        Selection = new Selection(world);
    }

    /// <summary>The size of the screen in the coordinates that all its canvases share, with (0, 0) at the centre.</summary>
    public Vector2 Size => new(Canvas.SharedHeight * _world.Drawing.ScreenSize.X / _world.Drawing.ScreenSize.Y, Canvas.SharedHeight);

    /// <summary>The control that reacts to keys and gamepad.</summary>
    public Selection Selection { get; }

    /// <summary>Raised when the screen size has changed and all canvases are fitted to it.</summary>
    public event Action? Resized;

    internal View View => new(Projection.Flat(Size.X, Size.Y));

    /// <summary>
    /// Moves the origin to the centre, then scales by height alone. On a screen of 1920 x 1080,
    /// pixel (960, 540) becomes (0, 0) and (960, 1080) becomes (0, SharedHeight / 2).
    /// </summary>
    public Vector2 FromPixels(Vector2 pixel) => (pixel - _world.Drawing.ScreenSize / 2) * (Canvas.SharedHeight / _world.Drawing.ScreenSize.Y);
    public Vector2 ToPixels(Vector2 point) => point * (_world.Drawing.ScreenSize.Y / Canvas.SharedHeight) + _world.Drawing.ScreenSize / 2;

    internal void Add(Canvas canvas) => _canvases.Add(canvas);
    internal void Remove(Canvas canvas) => _canvases.Remove(canvas);
    internal void Add(WorldTarget target) => _targets.Add(target);
    internal void Remove(WorldTarget target) => _targets.Remove(target);

    /// <summary>Runs early in the frame, because buttons pressed on the interface must not trigger actions of the game.</summary>
    internal void FindPointer()
    {
        // Both steps come before Find and TakeKeys, which rely on arranged rectangles and on the
        // order of the canvases.
        FitScreen();
        SortCanvases();
        var input = _world.Input;
        (_under, _isInWorld) = input.UsesPointer ? Find(input.Pointer) : default;
        // Ownership changes only while the button is up or at the moment of a press. It is kept
        // through the hold and the frame of the release, so a press that began on the game stays
        // with the game when it ends over a button.
        if (!input.IsDown(Key.MouseLeft) && !input.IsReleased(Key.MouseLeft) || input.IsPressed(Key.MouseLeft))
            input.IsPointerTaken = _under is not null;
        Selection.TakeKeys();
    }

    internal void RunFrame()
    {
        var input = _world.Input;
        // During a press the coordinates stay those in which it began. Otherwise a drag from a
        // window onto the world would jump between two systems.
        var inWorld = _pressed is null ? _isInWorld : _pressedInWorld;
        var point = PointAt(input.Pointer, inWorld);
        var pointer = new PointerEvent(input.Pointer, point, point - _lastPoint, input.Wheel.Y);
        _lastPoint = point;
        // The object was found in the earlier pass and may have been destroyed or deactivated
        // since.
        var under = _under.Alive() && _under.ActiveInHierarchy ? _under : null;

        // While the player uses keys, a resting pointer must not highlight a second control.
        Hover(input.LastDevice == "Mouse" ? under : null, pointer);
        // Released and down in the same frame means two quick clicks: one ended and the next began since the last frame.
        var (isReleased, isDown) = (input.IsReleased(Key.MouseLeft), input.IsDown(Key.MouseLeft));
        if (isReleased && isDown) Release(under, pointer);
        // Press, drag and release run in this order so that a click that began and ended since the
        // last frame still arrives complete.
        if (input.IsPressed(Key.MouseLeft)) Press(under, pointer);
        if (_pressed is not null) Drag(pointer);
        if (isReleased && !isDown) Release(under, pointer);
        if (pointer.Wheel != 0) Tell<IPointerScroll>(HandlerOf<IPointerScroll>(under), pointer, static (to, pointer) => to.OnPointerScroll(pointer));
        Selection.RunFrame();
    }

    /// <summary>Presses a control by key, with the same effect as by pointer.</summary>
    internal static void PressByKey(Selectable control) =>
        Tell<IPointerDown>(control.Object, At(control), static (to, pointer) => to.OnPointerDown(pointer));

    /// <summary>
    /// Sends no click, because Selection calls Submit itself between the down and the up event.
    /// </summary>
    internal static void ReleaseByKey(Selectable control) =>
        Tell<IPointerUp>(control.Object, At(control), static (to, pointer) => to.OnPointerUp(pointer));

    /// <summary>Whether the centre of a control is on the screen and not covered.</summary>
    public bool Reaches(Selectable control)
    {
        var inWorld = control.IsInWorld;
        if (inWorld ? IsBehindScreen(control.Middle) : !Rect.Around(Vector2.Zero, Size).Contains(control.Middle)) return false;
        // The frontmost canvas of the same kind with anything at this point decides. A hit on a
        // label inside the control counts, because the search for a Selectable goes upwards from
        // it.
        for (var i = _canvases.Count - 1; i >= 0; i--)
            if (_canvases[i].Root.InWorld == inWorld && _canvases[i].Find(control.Middle) is { } found)
                return HandlerOf<Selectable>(found) == control.Object;
        return false;
    }

    /// <summary>Windows cover the controls of the world behind them.</summary>
    bool IsBehindScreen(Vector2 place)
    {
        if (_world.Drawing.Camera is not { } camera) return false;
        var point = FromPixels(camera.WorldToScreen(new Vector3(place, 0)));
        foreach (var canvas in _canvases)
            if (!canvas.Root.InWorld && canvas.Find(point) is not null)
                return true;
        return false;
    }

    void FitScreen()
    {
        if (_world.Drawing.ScreenSize == _screenSize) return;
        // The first fit arranges the canvases but does not raise Resized.
        var isFirst = _screenSize == default;
        _screenSize = _world.Drawing.ScreenSize;
        foreach (var canvas in _canvases)
            if (canvas.CoversScreen)
                canvas.Object.Get<UIRect>()?.Arrange();
        if (!isFirst) Resized?.Invoke();
    }

    (SceneObject? Object, bool InWorld) Find(Vector2 pixel)
    {
        for (var i = _canvases.Count - 1; i >= 0; i--)
        {
            var inWorld = _canvases[i].Root.InWorld;
            if (_canvases[i].Find(PointAt(pixel, inWorld)) is { } found) return (found, inWorld);
        }
        var point = PointAt(pixel, inWorld: true);
        // IsBefore accepts any target over null and needs a strictly higher order otherwise, so
        // the earlier of two equal targets wins.
        WorldTarget? top = null;
        foreach (var target in _targets)
            if (target.IsUnder(point) && target.IsBefore(top))
                top = target;
        // Reports the world even if nothing was hit, so the pointer's position over empty scene is
        // in world coordinates.
        return (top?.Object, true);
    }

    /// <summary>An insertion sort, because the order hardly changes between frames.</summary>
    void SortCanvases()
    {
        for (var i = 1; i < _canvases.Count; i++)
            for (var at = i; at > 0 && IsBehind(_canvases[at], _canvases[at - 1]); at--)
                (_canvases[at], _canvases[at - 1]) = (_canvases[at - 1], _canvases[at]);

        // Strict, so equal canvases keep their relative order. (0, 5), (1, 0), (0, 7) becomes (0,
        // 5), (0, 7), (1, 0).
        static bool IsBehind(Canvas a, Canvas b) => a.Major < b.Major || a.Major == b.Major && a.Minor < b.Minor;
    }

    Vector2 PointAt(Vector2 pixel, bool inWorld)
    {
        if (!inWorld) return FromPixels(pixel);
        if (_world.Drawing.Camera is not { } camera) return new Vector2(float.NaN);
        var point = camera.ScreenToWorld(pixel);
        return new Vector2(point.X, point.Y);
    }

    void Hover(SceneObject? under, in PointerEvent pointer)
    {
        var hovered = HandlerOf<IPointerEnter>(under);
        // Moving between two children of one button finds the same handler and sends nothing.
        if (hovered == _hovered) return;
        var left = _hovered;
        _hovered = hovered;
        Tell<IPointerExit>(left, pointer, static (to, pointer) => to.OnPointerExit(pointer));
        Tell<IPointerEnter>(hovered, pointer, static (to, pointer) => to.OnPointerEnter(pointer));
    }

    void Press(SceneObject? under, in PointerEvent pointer)
    {
        (_pressed, _pressedInWorld, _pressedAt) = (under, _isInWorld, pointer.Point);
        // Remembered for Release, which clicks only if it finds the same handler again. Another
        // child of the same button will do.
        _clickable = HandlerOf<IPointerClick>(under);
        // If a control is selected by keys, the selection continues from the pressed one.
        if (Selection.Now is not null && HandlerOf<Selectable>(under)?.Get<Selectable>() is
            { IsUsable: true, Window: { InWorld: false, LeavesKeysFree: false } } control) control.Select();
        Tell<IPointerDown>(HandlerOf<IPointerDown>(under), pointer, static (to, pointer) => to.OnPointerDown(pointer));
    }

    void Drag(in PointerEvent pointer)
    {
        if (_dragged is null)
        {
            // Without a drag handler the click stays possible however far the pointer moves. Once
            // a drag begins, the click is given up.
            if (Vector2.Distance(pointer.Point, _pressedAt) < DragDistance || HandlerOf<IPointerDrag>(_pressed) is not { } dragged) return;
            (_dragged, _clickable) = (dragged, null);
            // Pressed at x = 0, then at 5, then at 15: the drag begins with a Move of 15, and
            // OnDrag follows in the same frame with 10. A listener that adds up both counts 10
            // twice.
            Tell<IPointerDrag>(dragged, pointer with { Move = pointer.Point - _pressedAt }, static (to, pointer) => to.OnDragBegin(pointer));
        }
        if (pointer.Move != Vector2.Zero) Tell<IPointerDrag>(_dragged, pointer, static (to, pointer) => to.OnDrag(pointer));
    }

    void Release(SceneObject? under, in PointerEvent pointer)
    {
        var (pressed, clickable, dragged) = (_pressed, _clickable, _dragged);
        // Cleared before any listener runs. After a press on nothing all three are null and the
        // calls below do nothing.
        _pressed = _clickable = _dragged = null;
        Tell<IPointerUp>(HandlerOf<IPointerUp>(pressed), pointer, static (to, pointer) => to.OnPointerUp(pointer));
        if (dragged is not null)
        {
            // The target hears of the drop before the dragged object hears of its end.
            if (dragged.Alive()) Drop(dragged, HandlerOf<IPointerDrop>(under), pointer);
            Tell<IPointerDrag>(dragged, pointer, static (to, pointer) => to.OnDragEnd(pointer));
        }
        else if (clickable is not null && clickable == HandlerOf<IPointerClick>(under))
        {
            Tell<IPointerClick>(clickable, pointer, static (to, pointer) => to.OnPointerClick(pointer));
        }
    }

    /// <summary>
    /// This lambda captures the dragged object, so unlike the static ones it allocates at each
    /// call.
    /// </summary>
    static void Drop(SceneObject dragged, SceneObject? onto, PointerEvent pointer) =>
        Tell<IPointerDrop>(onto, pointer, (to, pointer) => to.OnPointerDrop(dragged, pointer));

    /// <summary>
    /// Key presses carry no pixel, movement or wheel, only the centre of the control.
    /// </summary>
    static PointerEvent At(Selectable control) => new(default, control.Middle, Vector2.Zero, 0);

    static SceneObject? HandlerOf<T>(SceneObject? target) where T : class
    {
        // Accepts null and destroyed objects and returns null for them. Whether the component is
        // enabled is tested in Tell.
        for (var at = target.Alive() ? target.Transform : null; at is not null; at = at.Parent)
            if (at.Object.Get<T>() is not null)
                return at.Object;
        return null;
    }

    static void Tell<T>(SceneObject? target, in PointerEvent pointer, Action<T, PointerEvent> tell) where T : class
    {
        if (!target.Alive()) return;
        var components = target.ComponentList;
        // A listener may add or remove components, so the next index comes from the list and not
        // from counting.
        for (var i = 0; i < components.Count;)
        {
            var component = components[i];
            if (component is T listener && component.IsActiveAndEnabled)
            {
                // Caught for each component, so one failing listener stops neither the others nor
                // the rest of the frame.
                try { tell(listener, pointer); }
                catch (Exception error) { Log.Exception(error, component); }
            }
            i = components.After(component, i);
        }
    }
}
