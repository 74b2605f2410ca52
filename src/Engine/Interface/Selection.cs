using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// The control that reacts to keys and gamepad. There is none until a window or the game selects one, so that the same keys are
/// free for play.
/// </summary>
public sealed class Selection
{
    const float FirstRepeat = 0.4f, NextRepeat = 0.12f;

    /// <summary>The weights of the distance to the side, between the edges and between the centres.</summary>
    const float OffLine = 3, OffMiddle = 0.3f;

    /// <summary>How much further to the side than ahead a control may lie. Beyond that, another key leads to it.</summary>
    const float Crooked = 50;

    static readonly (Vector2 Way, Key[] Keys)[] s_ways =
    [
        (new Vector2(0, 1), [Key.Up, Key.GamepadUp]),
        (new Vector2(0, -1), [Key.Down, Key.GamepadDown]),
        (new Vector2(-1, 0), [Key.Left, Key.GamepadLeft]),
        (new Vector2(1, 0), [Key.Right, Key.GamepadRight]),
    ];

    static readonly Key[] s_pressKeys = [Key.Enter, Key.PadEnter, Key.GamepadSouth];
    static readonly Key[] s_leaveKeys = [Key.Escape, Key.GamepadEast];

    readonly World _world;
    readonly List<Selectable> _all = [];
    readonly List<Selectable> _before = [];
    Vector2 _heldWay;
    float _nextMove;
    Selectable? _now, _pressed;
    Key _pressedWith;
    Button? _leaving;
    string _device = "";
    double _restsUntil;

    internal Selection(World world) => _world = world;

    /// <summary>Null if nothing is selected or the selected control is gone.</summary>
    public Selectable? Now
    {
        get => _now is { IsActiveAndEnabled: true, IsDestroyed: false } ? _now : null;
        set
        {
            if (value == _now) return;
            var left = _now;
            _now = value;
            if (value is not null)
            {
                _before.Remove(value);
                _before.Add(value);
            }
            if (left.Alive()) left.ShowState();
            value?.ShowState();
        }
    }

    /// <summary>Ignores keys for this many real seconds, because they were pressed for what was shown before.</summary>
    public void Rest(double seconds) => _restsUntil = _world.Time.Real + seconds;

    bool IsResting => _world.Time.Real < _restsUntil;

    internal void Add(Selectable selectable) => _all.Add(selectable);
    internal void Remove(Selectable selectable) => _all.Remove(selectable);

    /// <summary>Runs early in the frame: a key that presses a control or leaves a window must do nothing else.</summary>
    internal void TakeKeys()
    {
        var input = _world.Input;
        if (Now is { IsPressable: true, IsUsable: true, IsShown: true } selected && FirstPressed(s_pressKeys) is { } press)
        {
            input.Take(press);
            if (!IsResting) (_pressed, _pressedWith) = (selected, press);
        }
        if (FirstPressed(s_leaveKeys) is { } leave && WayOut() is { } button)
        {
            input.Take(leave);
            _leaving = button;
        }
    }

    internal void RunFrame()
    {
        Press();
        Leave();
        // This includes controls that were disabled before their end. They would keep their whole scene in memory.
        _before.RemoveAll(static selectable => selectable.IsDestroyed);
        // When a window closes, the control that was selected before it is selected again.
        if (_now is not null && Now is null) Now = _before.FindLast(static selectable => selectable.IsActiveAndEnabled);
        var way = NextWay(_world.Input);
        if (Now is not { } selected) return;
        if (_device != _world.Input.LastDevice)
        {
            _device = _world.Input.LastDevice;
            selected.ShowState();
        }
        if (way != Vector2.Zero && !Change(selected, way) && Neighbour(selected, way) is { } next) Now = next;
    }

    static bool Change(Selectable control, Vector2 way)
    {
        try { return control.Change(way); }
        catch (Exception error)
        {
            Log.Exception(error, control);
            return true;
        }
    }

    void Press()
    {
        if (_pressed is not { } pressed) return;
        if (_world.Input.IsPressed(_pressedWith))
        {
            InterfaceEvents.PressByKey(pressed);
            Submit(pressed);
        }
        if (_world.Input.IsDown(_pressedWith)) return;
        _pressed = null;
        if (!pressed.IsDestroyed) InterfaceEvents.ReleaseByKey(pressed);
    }

    void Leave()
    {
        if (_leaving is not { } button) return;
        _leaving = null;
        Submit(button);
    }

    static void Submit(Selectable control)
    {
        if (!control.IsActiveAndEnabled) return;
        try { control.Submit(); }
        catch (Exception error) { Log.Exception(error, control); }
    }

    /// <summary>If several buttons leave a window, the one in the window of the selected control is used.</summary>
    Button? WayOut()
    {
        var window = Now?.Window;
        Button? other = null;
        foreach (var candidate in _all)
        {
            if (candidate is not Button { Leaves: true, IsUsable: true } button || !_world.Interface.Reaches(button)) continue;
            if (button.Window == window) return button;
            other ??= button;
        }
        return other;
    }

    Key? FirstPressed(Key[] keys)
    {
        foreach (var key in keys)
            if (_world.Input.IsPressed(key))
                return key;
        return null;
    }

    /// <summary>The direction to move in this frame: once at a press, and then repeatedly while it is held.</summary>
    Vector2 NextWay(Input input)
    {
        var held = HeldWay(input);
        var isNew = held != _heldWay;
        _heldWay = held;
        // A key held since before the window opened was meant for walking. Ignore it until it is released.
        if (Now is null || IsResting)
        {
            _nextMove = float.PositiveInfinity;
            return Vector2.Zero;
        }
        _nextMove -= _world.Time.UnscaledDelta;
        if (held == Vector2.Zero || !isNew && _nextMove > 0) return Vector2.Zero;
        _nextMove = isNew ? FirstRepeat : NextRepeat;
        return held;
    }

    static Vector2 HeldWay(Input input)
    {
        foreach (var (way, keys) in s_ways)
            foreach (var key in keys)
                if (input.IsHeld(key))
                    return way;
        var tilt = input.Tilt(GamepadStick.Left);
        if (tilt.Length() < 0.6f) return Vector2.Zero;
        return MathF.Abs(tilt.X) > MathF.Abs(tilt.Y) ? new Vector2(MathF.Sign(tilt.X), 0) : new Vector2(0, MathF.Sign(tilt.Y));
    }

    /// <summary>
    /// The nearest control in this direction that the pointer could reach, or that is only scrolled out of view. Controls in the
    /// same row or column come first, however wide they are.
    /// </summary>
    Selectable? Neighbour(Selectable from, Vector2 way)
    {
        var (best, nearest) = ((Selectable?)null, (IsOffLine: true, Distance: float.MaxValue));
        var (isStraight, list) = (true, from.Object.GetAbove<ScrollView>());
        var (here, isInWorld) = (from.Area, from.IsInWorld);
        var isInPlay = from.Window is { LeavesKeysFree: true };
        foreach (var candidate in _all)
        {
            if (candidate == from || !candidate.IsUsable || candidate.IsInWorld != isInWorld) continue;
            // No key leads from a window to the controls of the game that runs behind it.
            if (!isInPlay && candidate.Window is { LeavesKeysFree: true }) continue;
            var there = candidate.Area;
            var between = there.Center - here.Center;
            var along = Vector2.Dot(between, way);
            // A control that surrounds this one is its background.
            if (along < 1 || there.Contains(here.Min) && there.Contains(here.Max)) continue;
            // Negative where they overlap.
            var gap = Vector2.Max(here.Min, there.Min) - Vector2.Min(here.Max, there.Max);
            var (ahead, aside) = way.X != 0 ? (gap.X, gap.Y) : (gap.Y, gap.X);
            var size = Vector2.Min(here.Size, there.Size);
            var across = (between - way * along).Length();
            // A control that lies more to the side than ahead belongs to another key. The badge on a corner belongs to both.
            if (ahead < 0 && (aside >= 0 || along < across)) continue;
            // Measured between edges, because the badge of the next card may be nearer than the centre of that card.
            var distance = MathF.Max(ahead, 0) + OffLine * MathF.Max(aside, 0) + OffMiddle * across;
            // A tiny overlap does not make a row.
            var rank = (aside > (way.X != 0 ? size.Y : size.X) / -4, distance);
            if (rank.CompareTo(nearest) >= 0 || !(_world.Interface.Reaches(candidate) || IsInSameList(candidate))) continue;
            (best, nearest, isStraight) = (candidate, rank, aside <= MathF.Max(ahead, 0) + Crooked);
        }
        // If the nearest control of the same window is too far to the side, the key does not skip to one behind it.
        return isStraight || best?.Window != from.Window ? best : null;

        bool IsInSameList(Selectable candidate) => list is not null && candidate.Object.GetAbove<ScrollView>() == list;
    }
}
