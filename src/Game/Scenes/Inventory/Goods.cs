namespace Fenholt.Scenes;

/// <summary>What workplaces make for the hero's bag. Whatever makes, sells or shows such things reads it here.</summary>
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
