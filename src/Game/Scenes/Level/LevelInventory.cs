using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The inventory during a level. The game continues behind it.</summary>
public sealed class LevelInventory
{
    /// <summary>The inventory is so small and so high that the hero and his enemies stay visible.</summary>
    const float Raised = 140, Size = 0.75f, WallsSize = 0.66f;

    static readonly Color s_leather = Color.White.WithAlpha(0.3f);

    public LevelInventory(GameUIController screens)
    {
        var inventory = new InventoryScreen(Raised);
        inventory.Root.Transform.LocalScale = new(Size, Size, 1);
        var leave = RoundButton(
            new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-24, -20), Size = new(96, 96) },
            "close",
            InventoryWindow.Leave,
            leaves: true);
        var screen = Screen("Inventory", ScreenOrder.Inventory, Leather(), Clock(), LevelHud.Health(), leave, inventory.Root);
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

    /// <summary>The clock and the walls for windows behind which the game continues.</summary>
    public static SceneObject Clock()
    {
        var walls = LevelHud.Walls(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, -64), Size = new(320, 72) }, -66, 90);
        walls.Transform.LocalScale = new(WallsSize, WallsSize, 1);
        return Area(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-16, -120), Size = new(210, 290) },
            LevelHud.Clock(),
            Caption(new UIRect { Anchor = Anchors.Bottom, Size = new(210, 40) }, Phrase.Of("bag.time-goes-on"), Look.Small),
            walls);
    }

    /// <summary>A thin background that keeps the pointer from the game.</summary>
    public static SceneObject Leather()
    {
        var leather = Framed("Leather", "interface/slot", new UIRect { Fills = true, Size = new(80, 160) });
        leather.Require<Image>().Color = s_leather;
        return leather;
    }
}
