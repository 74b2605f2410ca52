namespace Fenholt.UI;

/// <summary>All actions of the player with their keys and gamepad buttons.</summary>
public sealed class PlayerControls
{
    public PlayerControls(World world)
    {
        foreach (var stick in (VirtualStick[])[Move, Recruit]) world.Input.Add(stick);
        foreach (var control in Presses) control.Join(world.Input);
    }

    /// <summary>All actions without a direction.</summary>
    public IReadOnlyList<Controlls> Presses =>
        [Sprint, Use, PanelAction, Hurry, Grenade, Button1, Button2, Button3, SlideLeft, SlideRight, Inventory, InventoryUse, Menu];

    public VirtualStick Move { get; } = new()
    {
        LeftKeys = [Key.A],
        RightKeys = [Key.D],
        Gamepad = GamepadStick.Left,
    };

    /// <summary>Up calls the pigs around the hero, down sends them to work, left and right rotate the back row.</summary>
    public VirtualStick Recruit { get; } = new()
    {
        UpKeys = [Key.W],
        DownKeys = [Key.S],
        LeftKeys = [Key.Q],
        RightKeys = [Key.E],
        Gamepad = GamepadStick.Right,
    };

    public Controlls Sprint { get; } = new("Sprint", Key.LeftShift, Key.RightShift, Key.GamepadRightTrigger);

    /// <summary>A press uses the nearest object. On the practice field, holding the key upgrades a building.</summary>
    public Controlls Use { get; } = new("Use", Key.F, Key.GamepadSouth);

    /// <summary>Triggers the action in the panel of the current building.</summary>
    public Controlls PanelAction { get; } = new("PanelAction", Key.X, Key.GamepadLeftShoulder);

    /// <summary>Ends the day early when it is held for a moment.</summary>
    public Controlls Hurry { get; } = new("Hurry", Key.C, Key.GamepadRightShoulder);
    public Controlls Grenade { get; } = new("Grenade", Key.G, Key.GamepadLeftTrigger);

    public Controlls Button1 { get; } = new("Button1", Key.Digit1, Key.GamepadWest);
    public Controlls Button2 { get; } = new("Button2", Key.Digit2, Key.GamepadNorth);
    public Controlls Button3 { get; } = new("Button3", Key.Digit3, Key.GamepadEast);

    public Controlls SlideLeft { get; } = new("SlideLeft", Key.Left, Key.GamepadLeft);
    public Controlls SlideRight { get; } = new("SlideRight", Key.Right, Key.Space, Key.GamepadRight);

    public Controlls Inventory { get; } = new("Inventory", Key.I, Key.GamepadBack);
    public Controlls InventoryUse { get; } = new("InventoryUse", Key.Enter, Key.GamepadSouth);
    public Controlls Menu { get; } = new("Menu", Key.Escape, Key.GamepadStart);
}
