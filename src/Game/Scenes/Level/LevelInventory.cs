using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The hero's things, to be sorted in the middle of a day.</summary>
public sealed class LevelInventory
{
    public LevelInventory()
    {
        var inventory = new InventoryScreen(y: 0);
        var leave = RoundButton(
            new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-24, -20), Size = new(96, 96) },
            "close",
            InventoryWindow.Leave,
            leaves: true);
        var screen = Screen("Inventory", ScreenOrder.Inventory, Backdrop(), leave, inventory.Root);
        screen.Active = false;
        Window = new() { window = screen, setup = inventory.Setup };
        Root = new("Inventory")
        {
            Components = { Window, new SaveLoadManager { _slotManager = inventory.Slots } },
            Children = { screen },
        };
    }

    public SceneObject Root { get; }
    public InventoryWindow Window { get; }
}
