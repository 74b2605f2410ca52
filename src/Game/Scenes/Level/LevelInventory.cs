using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The inventory during a level.</summary>
public sealed class LevelInventory
{
    public LevelInventory(GameUIController screens)
    {
        var inventory = new InventoryScreen(y: 0);
        var leave = RoundButton(
            new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-24, -20), Size = new(96, 96) },
            "close",
            InventoryWindow.Leave,
            leaves: true);
        var screen = Screen("Inventory", ScreenOrder.Inventory, Leather(), Backdrop(), leave, inventory.Root);
        screen.Active = false;
        screens.inventoryCanvas = screen;
        Window = new() { screens = screens, setup = inventory.Setup };
        Root = new("Inventory")
        {
            Components =
            {
                Window, new SaveLoadManager { _slotManager = inventory.Slots, items = InventoryItems.All },
                new CripplingSidePanelAppear { noiseExpansion = 1, timeToExpand = 0.4f },
            },
            Children = { screen },
        };
    }

    public SceneObject Root { get; }
    public InventoryWindow Window { get; }

    /// <summary>The background of the inventory. It rolls out across the screen.</summary>
    static SceneObject Leather()
    {
        var leather = Framed("Leather", "interface/slot", new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(-40, 0), Size = new(2000, 1240) });
        leather.Require<Image>().TakesPointer = false;
        return leather;
    }
}
