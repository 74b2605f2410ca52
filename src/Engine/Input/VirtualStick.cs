using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// A stick that is moved by keys, a gamepad or the pointer. At rest both values are exactly 0, and game code relies on that.
/// </summary>
public sealed class VirtualStick
{
    const float DeadZone = 0.2f;

    bool _held;

    public IReadOnlyList<Key> LeftKeys { get; init; } = [];
    public IReadOnlyList<Key> RightKeys { get; init; } = [];
    public IReadOnlyList<Key> UpKeys { get; init; } = [];
    public IReadOnlyList<Key> DownKeys { get; init; } = [];
    public GamepadStick? Gamepad { get; init; }

    public float Horizontal { get; private set; }
    public float Vertical { get; private set; }

    /// <summary>The position to which the pointer drags the stick on the screen. Null while it does not.</summary>
    public Vector2? Dragged { get; set; }

    public event Action? OnJoysticClicked;
    public event Action? OnJoysticUp;

    /// <summary>Returns true if the player started to use the stick in this frame.</summary>
    internal bool Update(Input input)
    {
        var value = Dragged is { } dragged ? Vector2.Clamp(dragged, -Vector2.One, Vector2.One) : Read(input);
        (Horizontal, Vertical) = (value.X, value.Y);

        var wasHeld = _held;
        _held = Dragged is not null || value != Vector2.Zero;
        if (_held && !wasHeld) Tell(OnJoysticClicked);
        if (!_held && wasHeld) Tell(OnJoysticUp);
        return _held && !wasHeld;
    }

    Vector2 Read(Input input)
    {
        var keys = new Vector2(Pushed(input, RightKeys) - Pushed(input, LeftKeys), Pushed(input, UpKeys) - Pushed(input, DownKeys));
        if (keys != Vector2.Zero || Gamepad is not { } stick) return keys;

        var tilt = input.Tilt(stick);
        return new Vector2(BeyondDeadZone(tilt.X), BeyondDeadZone(tilt.Y));
    }

    static int Pushed(Input input, IReadOnlyList<Key> keys)
    {
        for (var i = 0; i < keys.Count; i++)
            if (input.IsHeld(keys[i]))
                return 1;
        return 0;
    }

    static float BeyondDeadZone(float value) =>
        MathF.Abs(value) <= DeadZone ? 0 : MathF.CopySign((MathF.Abs(value) - DeadZone) / (1 - DeadZone), value);

    static void Tell(Action? listeners)
    {
        try { listeners?.Invoke(); }
        catch (Exception error) { Log.Exception(error, nameof(VirtualStick)); }
    }
}
