/*
 * Numbers keys, buttons and sticks from 0 without gaps, so that Input can use the values as array
 * indexes, and tells devices apart by comparing a key with the ends of the mouse block.
 */
namespace Fenholt.Engine;

/// <summary>Everything that can be pressed. Keys are named by their position on a QWERTY keyboard. Code relies on their order.</summary>
public enum Key : byte
{
    None,

    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    Escape, Enter, Space, Tab, Backspace, Delete, Insert, Home, End, PageUp, PageDown,
    Up, Down, Left, Right,
    LeftShift, RightShift, LeftControl, RightControl, LeftAlt, RightAlt,
    Minus, Equals, LeftBracket, RightBracket, Backslash, Semicolon, Apostrophe, Backquote, Comma, Period, Slash,
    Pad0, Pad1, Pad2, Pad3, Pad4, Pad5, Pad6, Pad7, Pad8, Pad9,
    PadAdd, PadSubtract, PadMultiply, PadDivide, PadPeriod, PadEnter,

    /// <summary>
    /// A keyboard key has to stand before MouseLeft, and a mouse button between MouseLeft and
    /// MouseMiddle, or Input.Press records the wrong device.
    /// </summary>
    MouseLeft, MouseRight, MouseMiddle,

    GamepadSouth, GamepadEast, GamepadWest, GamepadNorth,
    GamepadLeftShoulder, GamepadRightShoulder, GamepadLeftTrigger, GamepadRightTrigger,
    GamepadLeftStick, GamepadRightStick, GamepadBack, GamepadStart,
    GamepadUp, GamepadDown, GamepadLeft, GamepadRight,
}

/// <summary>
/// The values index Input's tilt array, which has two elements.
/// </summary>
public enum GamepadStick { Left, Right }

public static class KeyKinds
{
    /// <summary>
    /// False for MouseLeft, which ends the loop of Input.FirstPressedKey after PadEnter.
    /// </summary>
    public static bool IsOnKeyboard(this Key key) => key is > Key.None and < Key.MouseLeft;
    public static bool IsOnMouse(this Key key) => key is >= Key.MouseLeft and <= Key.MouseMiddle;
}
