using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// The player's input as it was at the start of the frame. It comes from the window, a test or a simulation. New input takes
/// effect in the next frame, and a press and release between two frames is not lost.
/// </summary>
public sealed class Input
{
    static readonly int s_keyCount = Enum.GetValues<Key>().Length;

    readonly KeyState[] _keys = new KeyState[s_keyCount];
    readonly KeyState[] _next = new KeyState[s_keyCount];
    readonly Vector2[] _tilt = new Vector2[2];
    readonly List<InputAction> _actions = [];
    readonly List<VirtualStick> _sticks = [];
    Vector2 _pointer, _wheel;
    bool _isPressTaken;

    /// <summary>In pixels from the lower left corner of the picture.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>Notches of the mouse wheel in this frame. Y is positive away from the player.</summary>
    public Vector2 Wheel { get; private set; }

    public bool PointerVisible { get; set; } = true;

    /// <summary>Whether the pointer is over an element that reacts to it, so that its buttons do not trigger actions of the game.</summary>
    public bool IsPointerTaken { get; internal set; }

    /// <summary>The device that the player used last: "Keyboard", "Mouse" or "Gamepad".</summary>
    public string LastDevice { get; private set; } = "Keyboard";

    /// <summary>The label of the key at the position of A, which is "Q" on a French keyboard. Null without a keyboard.</summary>
    public string? LabelOfA { get; set; } = "A";

    /// <summary>False while the player uses keys, so that a resting pointer has no effect.</summary>
    internal bool UsesPointer => LastDevice == "Mouse" || Wheel != default || IsHeld(Key.MouseLeft) || IsReleased(Key.MouseLeft);

    /// <summary>Raised when an action or a control was pressed or a stick was moved, with the name of the device.</summary>
    public event Action<string>? ActionPerformed;

    public bool IsPressed(Key key) => _keys[(int)key].Pressed;
    public bool IsReleased(Key key) => _keys[(int)key].Released;
    public bool IsHeld(Key key) => _keys[(int)key].Held;

    /// <summary>The first key of the keyboard, in the order of <see cref="Key"/>, that went down in this frame.</summary>
    public Key? FirstPressedKey
    {
        get
        {
            for (var key = Key.A; key.IsOnKeyboard(); key++)
                if (IsPressed(key))
                    return key;
            return null;
        }
    }

    public InputAction Add(InputAction action)
    {
        _actions.Add(action);
        return action;
    }

    public VirtualStick Add(VirtualStick stick)
    {
        _sticks.Add(stick);
        return stick;
    }

    public void Press(Key key)
    {
        ref var state = ref _next[(int)key];
        if (state.Down) return;
        state.Down = state.Pressed = true;
        state.Taken = false;
        LastDevice = key.IsOnKeyboard() ? "Keyboard" : key.IsOnMouse() ? "Mouse" : "Gamepad";
    }

    public void Release(Key key)
    {
        ref var state = ref _next[(int)key];
        if (!state.Down) return;
        state.Down = false;
        state.Released = true;
    }

    public void Tap(Key key)
    {
        Press(key);
        Release(key);
    }

    /// <summary>For a window that loses the keyboard focus: it will not receive the releases.</summary>
    public void ReleaseAll()
    {
        for (var key = 0; key < s_keyCount; key++) Release((Key)key);
        Array.Clear(_tilt);
    }

    public void MovePointer(Vector2 to)
    {
        if (to == _pointer) return;
        _pointer = to;
        LastDevice = "Mouse";
    }

    public void TurnWheel(Vector2 notches) => _wheel += notches;

    public void Push(GamepadStick stick, Vector2 tilt)
    {
        _tilt[(int)stick] = tilt;
        if (tilt.LengthSquared() > 0.25f) LastDevice = "Gamepad";
    }

    /// <summary>Whether the key is still down. False if it was pressed and released since the last frame.</summary>
    internal bool IsDown(Key key) => _keys[(int)key].Down;

    /// <summary>Hides a key from the game's actions until it is pressed again.</summary>
    internal void Take(Key key) => _keys[(int)key].Taken = _next[(int)key].Taken = _isPressTaken = true;

    internal bool IsTaken(Key key) => _keys[(int)key].Taken || key.IsOnMouse() && IsPointerTaken;

    /// <summary>The position of the gamepad's stick as reported, without a dead zone.</summary>
    internal Vector2 Tilt(GamepadStick stick) => _tilt[(int)stick];

    internal void BeginFrame()
    {
        for (var key = 0; key < s_keyCount; key++)
        {
            _keys[key] = _next[key];
            _next[key].Pressed = _next[key].Released = false;
        }
        (Pointer, Wheel, _wheel) = (_pointer, _wheel, Vector2.Zero);
    }

    internal void RunActions(float seconds)
    {
        var performed = _isPressTaken || IsPointerTaken && IsPressed(Key.MouseLeft);
        _isPressTaken = false;
        foreach (var action in _actions)
        {
            action.Update(this, seconds);
            performed |= action.Pressed;
        }
        foreach (var stick in _sticks) performed |= stick.Update(this);
        if (!performed) return;
        try { ActionPerformed?.Invoke(LastDevice); }
        catch (Exception error) { Log.Exception(error, nameof(ActionPerformed)); }
    }

    struct KeyState
    {
        public bool Down, Pressed, Released, Taken;

        public readonly bool Held => Down || Pressed;
    }
}
