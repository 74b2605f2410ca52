using Fenholt.Meta;

namespace Fenholt.Scenes;

/// <summary>What can lie in an inventory, one line a kind.</summary>
public static class InventoryItems
{
    public static readonly ExpendableItem Grenade = new() { itemID = "grenade", image = "icons/grenade" };
    public static readonly ExpendableItem FuelRefill = new() { itemID = "fuel_refill", image = "icons/fuel" };
}
