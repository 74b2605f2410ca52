using Fenholt.Engine;

namespace Fenholt.Units;

/// <summary>The key table: what the player can do and with which keys and gamepad buttons.</summary>
public sealed class PlayerControls
{
    public PlayerControls(World world)
    {
        foreach (var stick in (VirtualStick[])[Move, Recruit]) world.Input.Add(stick);
        foreach (var action in (InputAction[])[Sprint, Use, Button1, Button2, Button3, SlideLeft, SlideRight, Inventory, InventoryUse, Menu, Cheats])
            world.Input.Add(action);
    }

    public VirtualStick Move { get; } = new()
    {
        LeftKeys = [Key.A],
        RightKeys = [Key.D],
        Gamepad = GamepadStick.Left,
    };

    /// <summary>Up calls the pigs around the hero, down sends them to work, sideways turns the back row.</summary>
    public VirtualStick Recruit { get; } = new()
    {
        UpKeys = [Key.W],
        DownKeys = [Key.S],
        LeftKeys = [Key.Q],
        RightKeys = [Key.E],
        Gamepad = GamepadStick.Right,
    };

    public InputAction Sprint { get; } = new("Sprint", Key.LeftShift, Key.RightShift, Key.GamepadRightTrigger);

    /// <summary>A press uses what the hero stands at; holding it starts a level-up on the spot.</summary>
    public InputAction Use { get; } = new("Use", Key.F, Key.GamepadSouth);

    public InputAction Button1 { get; } = new("Button1", Key.Digit1, Key.GamepadWest);
    public InputAction Button2 { get; } = new("Button2", Key.Digit2, Key.GamepadNorth);
    public InputAction Button3 { get; } = new("Button3", Key.Digit3, Key.GamepadEast);

    public InputAction SlideLeft { get; } = new("SlideLeft", Key.Left, Key.GamepadLeft);
    public InputAction SlideRight { get; } = new("SlideRight", Key.Right, Key.Space, Key.GamepadRight);

    public InputAction Inventory { get; } = new("Inventory", Key.I, Key.GamepadBack);
    public InputAction InventoryUse { get; } = new("InventoryUse", Key.Enter, Key.GamepadSouth);
    public InputAction Menu { get; } = new("Menu", Key.Escape, Key.GamepadStart);
    public InputAction Cheats { get; } = new("Cheats", Key.F1);
}
