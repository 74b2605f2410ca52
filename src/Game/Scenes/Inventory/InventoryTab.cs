using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The inventory on the map screen.</summary>
static class InventoryTab
{
    /// <summary>The middle between the counters above and the tabs below.</summary>
    const float Middle = -12;

    public static MetaTab Build()
    {
        var inventory = new InventoryScreen(Middle);
        return new("bag", Phrase.Of("name.bag"), new SceneObject("Inventory")
        {
            Components = { new MetaInventorySetup { inventorySetupper = inventory.Setup } },
            Children = { Screen("Gear", ScreenOrder.Level, MetaTabs.Dusk(), inventory.Root) },
        });
    }
}
