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
        Root = new("Inventory")
        {
            Components = { new InventoryWindow { window = screen, setup = inventory.Setup }, new SaveLoadManager { _slotManager = inventory.Slots } },
            Children = { Flap(), screen },
        };
    }

    public SceneObject Root { get; }

    /// <summary>The leather of the bag, which folds out behind the hero's things, and back when they are put away.</summary>
    static SceneObject Flap()
    {
        var leather = Framed("Leather", "interface/plate", new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(-40, 0), Size = new(760, 900) });
        leather.Require<Image>().TakesPointer = false;
        var panel = Area(new UIRect { Fills = true }, leather);
        panel.Add(new CripplingSidePanelAppear { noiseExpansion = 1, timeToExpand = 0.4f });
        return Screen("Flap", ScreenOrder.Inventory - 1, panel);
    }
}
