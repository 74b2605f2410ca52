namespace Fenholt.Scenes;

/// <summary>The items that workplaces make for the hero's bag. Code that makes, sells or shows them reads this list.</summary>
static class Goods
{
    public static readonly (InstrumentForUnit Product, ExpendableItem Item, string Workplace)[] All =
    [
        (InstrumentForUnit.Grenade, InventoryItems.Grenade, DataStrings.Structures.laboratory),
        (InstrumentForUnit.HealingPotion, InventoryItems.HealingPotion, DataStrings.Structures.labShop),
        (InstrumentForUnit.FuelRefill, InventoryItems.FuelRefill, DataStrings.Structures.labShop),
        (InstrumentForUnit.Stew, InventoryItems.Stew, DataStrings.Structures.feeder),
    ];

    public static ExpendableItem Of(InstrumentForUnit product) => Array.Find(All, goods => goods.Product == product).Item;
    public static BuildingProductVariant[] MadeIn(string workplace) =>
        [.. All.Where(goods => goods.Workplace == workplace).Select(static goods => new BuildingProductVariant(goods.Product))];
}
