/*
 * Translates SDL events into the Key values, stick tilts and pointer positions of the game's
 * Input. Handle takes one event at a time: the KeyOf tables name the key, and Set presses or
 * releases it. Pointer positions and axes are converted first, because SDL counts y downwards and
 * the game upwards. All gamepads share the same keys and the same remembered tilt. In the other
 * direction, ShowPointer applies the game's wish for a visible cursor to SDL.
 */
using System.Numerics;
using Fenholt.Engine;
using SDL;
using static SDL.SDL3;

namespace Fenholt.Desktop;

/// <summary>Passes keyboard, mouse and gamepad events of the window to the game.</summary>
sealed unsafe class InputDevices : IDisposable
{
    /// <summary>
    /// Triggers report 0 to 1 but act as keys. A raw value of 16384 gives just over 0.5 and
    /// presses, while 16383 releases.
    /// </summary>
    const float TriggerPoint = 0.5f;

    readonly Input _input;
    /// <summary>
    /// The last tilt of the left stick, then of the right one. An SDL event carries a single axis,
    /// so the other one must be remembered.
    /// </summary>
    readonly Vector2[] _tilt = new Vector2[2];
    /// <summary>
    /// The state that SDL was last told. It starts as true because SDL shows the cursor at first.
    /// </summary>
    bool _pointerVisible = true;

    public InputDevices(Input input)
    {
        _input = input;
        // A failure is ignored, because the game can be played with the keyboard.
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);
        // Later events only tell of changes, so the first label must be read here.
        ReadLabels();
    }

    public void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                // Scancodes name the place of a key, not its letter, so the controls stay in place
                // on any layout. A held key repeats its down event, so Press can come several
                // times before Release.
                Set(KeyOf(e.key.scancode), e.key.down);
                break;
            case SDL_EventType.SDL_EVENT_KEYMAP_CHANGED or SDL_EventType.SDL_EVENT_KEYBOARD_ADDED or SDL_EventType.SDL_EVENT_KEYBOARD_REMOVED:
                ReadLabels();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                // A key that is let go while another window has the focus may not be reported here
                // and could stay pressed.
                _input.ReleaseAll();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MovePointer(e.motion.windowID, e.motion.x, e.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                // The pointer moves first, so that the click counts at its own position even if no
                // motion event came before it.
                MovePointer(e.button.windowID, e.button.x, e.button.y);
                Set(KeyOf(e.button.Button), e.button.down);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                _input.TurnWheel(new Vector2(e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                // SDL sends buttons and axes only for gamepads that are open.
                SDL_OpenGamepad(e.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                SDL_CloseGamepad(SDL_GetGamepadFromID(e.gdevice.which));
                // Otherwise the next axis event of another gamepad would be combined with the old
                // tilt.
                Array.Clear(_tilt);
                // This also releases keys that are held on the keyboard or on another gamepad.
                _input.ReleaseAll();
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                Set(KeyOf(e.gbutton.Button), e.gbutton.down);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                // The raw range is -32768 to 32767, so the lowest value would give slightly less
                // than -1 without the limit.
                MoveAxis(e.gaxis.Axis, MathF.Max(-1, e.gaxis.value / (float)short.MaxValue));
                break;
        }
    }

    /// <summary>Called once per frame, after the game has run.</summary>
    public void ShowPointer()
    {
        // SDL is only called when the wish has changed, not in every frame.
        if (_pointerVisible == _input.PointerVisible) return;
        _pointerVisible = _input.PointerVisible;
        if (_pointerVisible) SDL_ShowCursor();
        else SDL_HideCursor();
    }

    /// <summary>
    /// Ends only the gamepad part of SDL. Whoever started the rest must end it.
    /// </summary>
    public void Dispose() => SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);

    void Set(Key key, bool down)
    {
        // The tables return None for whatever the game does not use, and it stops here.
        if (key == Key.None) return;
        if (down) _input.Press(key);
        else _input.Release(key);
    }

    /// <summary>
    /// The name that the current layout gives to the key in the place of the US A. On a French
    /// keyboard this is "Q". Without a keyboard the label is null.
    /// </summary>
    void ReadLabels() =>
        _input.LabelOfA = SDL_HasKeyboard()
            ? SDL_GetKeyName(SDL_GetKeyFromScancode(SDL_Scancode.SDL_SCANCODE_A, SDL_Keymod.SDL_KMOD_NONE, false))
            : null;

    /// <summary>
    /// SDL gives window coordinates from the top left, while the game gets pixels from the bottom
    /// left. With a height of 1440 pixels and a density of 2, y = 100 becomes 1440 - 200 = 1240.
    /// </summary>
    void MovePointer(SDL_WindowID id, float x, float y)
    {
        var window = SDL_GetWindowFromID(id);
        int height;
        // The event may name no window, or one that is already gone. The pointer then stays where
        // it was.
        if (window is null || !SDL_GetWindowSizeInPixels(window, null, &height)) return;
        var density = SDL_GetWindowPixelDensity(window);
        _input.MovePointer(new Vector2(x * density, height - y * density));
    }

    /// <summary>
    /// Replaces one axis of the stick and keeps the other. SDL reports a stick pushed fully up as
    /// -1, which becomes Y = 1. Unlisted axes do nothing.
    /// </summary>
    void MoveAxis(SDL_GamepadAxis axis, float value)
    {
        switch (axis)
        {
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX: Push(GamepadStick.Left, _tilt[0] with { X = value }); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY: Push(GamepadStick.Left, _tilt[0] with { Y = -value }); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX: Push(GamepadStick.Right, _tilt[1] with { X = value }); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY: Push(GamepadStick.Right, _tilt[1] with { Y = -value }); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER: Set(Key.GamepadLeftTrigger, value > TriggerPoint); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER: Set(Key.GamepadRightTrigger, value > TriggerPoint); break;
        }
    }

    void Push(GamepadStick stick, Vector2 tilt)
    {
        // The cast requires Left to be 0 and Right to be 1, as in MoveAxis.
        _tilt[(int)stick] = tilt;
        _input.Push(stick, tilt);
    }

    static Key KeyOf(SDLButton button) => button switch
    {
        SDLButton.SDL_BUTTON_LEFT => Key.MouseLeft,
        SDLButton.SDL_BUTTON_RIGHT => Key.MouseRight,
        SDLButton.SDL_BUTTON_MIDDLE => Key.MouseMiddle,
        _ => Key.None,
    };

    /// <summary>
    /// The four face buttons go by position, because their printed letters differ between gamepads.
    /// </summary>
    static Key KeyOf(SDL_GamepadButton button) => button switch
    {
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH => Key.GamepadSouth,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST => Key.GamepadEast,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_WEST => Key.GamepadWest,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH => Key.GamepadNorth,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_SHOULDER => Key.GamepadLeftShoulder,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER => Key.GamepadRightShoulder,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_STICK => Key.GamepadLeftStick,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_STICK => Key.GamepadRightStick,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_BACK => Key.GamepadBack,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_START => Key.GamepadStart,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP => Key.GamepadUp,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN => Key.GamepadDown,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT => Key.GamepadLeft,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT => Key.GamepadRight,
        _ => Key.None,
    };

    /// <summary>
    /// Ranges work where SDL and Key have the same order. SDL puts 0 after 9, both in the digit row
    /// and on the keypad, so 0 has its own line.
    /// </summary>
    static Key KeyOf(SDL_Scancode code) => code switch
    {
        >= SDL_Scancode.SDL_SCANCODE_A and <= SDL_Scancode.SDL_SCANCODE_Z => After(Key.A, code - SDL_Scancode.SDL_SCANCODE_A),
        SDL_Scancode.SDL_SCANCODE_0 => Key.Digit0,
        >= SDL_Scancode.SDL_SCANCODE_1 and <= SDL_Scancode.SDL_SCANCODE_9 => After(Key.Digit1, code - SDL_Scancode.SDL_SCANCODE_1),
        >= SDL_Scancode.SDL_SCANCODE_F1 and <= SDL_Scancode.SDL_SCANCODE_F12 => After(Key.F1, code - SDL_Scancode.SDL_SCANCODE_F1),
        SDL_Scancode.SDL_SCANCODE_KP_0 => Key.Pad0,
        >= SDL_Scancode.SDL_SCANCODE_KP_1 and <= SDL_Scancode.SDL_SCANCODE_KP_9 => After(Key.Pad1, code - SDL_Scancode.SDL_SCANCODE_KP_1),
        SDL_Scancode.SDL_SCANCODE_ESCAPE => Key.Escape,
        SDL_Scancode.SDL_SCANCODE_RETURN => Key.Enter,
        SDL_Scancode.SDL_SCANCODE_SPACE => Key.Space,
        SDL_Scancode.SDL_SCANCODE_TAB => Key.Tab,
        SDL_Scancode.SDL_SCANCODE_BACKSPACE => Key.Backspace,
        SDL_Scancode.SDL_SCANCODE_DELETE => Key.Delete,
        SDL_Scancode.SDL_SCANCODE_INSERT => Key.Insert,
        SDL_Scancode.SDL_SCANCODE_HOME => Key.Home,
        SDL_Scancode.SDL_SCANCODE_END => Key.End,
        SDL_Scancode.SDL_SCANCODE_PAGEUP => Key.PageUp,
        SDL_Scancode.SDL_SCANCODE_PAGEDOWN => Key.PageDown,
        SDL_Scancode.SDL_SCANCODE_UP => Key.Up,
        SDL_Scancode.SDL_SCANCODE_DOWN => Key.Down,
        SDL_Scancode.SDL_SCANCODE_LEFT => Key.Left,
        SDL_Scancode.SDL_SCANCODE_RIGHT => Key.Right,
        SDL_Scancode.SDL_SCANCODE_LSHIFT => Key.LeftShift,
        SDL_Scancode.SDL_SCANCODE_RSHIFT => Key.RightShift,
        SDL_Scancode.SDL_SCANCODE_LCTRL => Key.LeftControl,
        SDL_Scancode.SDL_SCANCODE_RCTRL => Key.RightControl,
        SDL_Scancode.SDL_SCANCODE_LALT => Key.LeftAlt,
        SDL_Scancode.SDL_SCANCODE_RALT => Key.RightAlt,
        SDL_Scancode.SDL_SCANCODE_MINUS => Key.Minus,
        SDL_Scancode.SDL_SCANCODE_EQUALS => Key.Equals,
        SDL_Scancode.SDL_SCANCODE_LEFTBRACKET => Key.LeftBracket,
        SDL_Scancode.SDL_SCANCODE_RIGHTBRACKET => Key.RightBracket,
        SDL_Scancode.SDL_SCANCODE_BACKSLASH => Key.Backslash,
        SDL_Scancode.SDL_SCANCODE_SEMICOLON => Key.Semicolon,
        SDL_Scancode.SDL_SCANCODE_APOSTROPHE => Key.Apostrophe,
        SDL_Scancode.SDL_SCANCODE_GRAVE => Key.Backquote,
        SDL_Scancode.SDL_SCANCODE_COMMA => Key.Comma,
        SDL_Scancode.SDL_SCANCODE_PERIOD => Key.Period,
        SDL_Scancode.SDL_SCANCODE_SLASH => Key.Slash,
        SDL_Scancode.SDL_SCANCODE_KP_PLUS => Key.PadAdd,
        SDL_Scancode.SDL_SCANCODE_KP_MINUS => Key.PadSubtract,
        SDL_Scancode.SDL_SCANCODE_KP_MULTIPLY => Key.PadMultiply,
        SDL_Scancode.SDL_SCANCODE_KP_DIVIDE => Key.PadDivide,
        SDL_Scancode.SDL_SCANCODE_KP_PERIOD => Key.PadPeriod,
        SDL_Scancode.SDL_SCANCODE_KP_ENTER => Key.PadEnter,
        _ => Key.None,
    };

    /// <summary>
    /// D is 3 places after A, so it becomes Key.A + 3. The letters, Digit1 to Digit9, F1 to F12 and
    /// Pad1 to Pad9 must therefore stay consecutive in Key, or wrong keys result without an error.
    /// </summary>
    static Key After(Key first, int places) => (Key)((int)first + places);
}
