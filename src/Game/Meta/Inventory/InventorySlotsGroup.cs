namespace Fenholt.Meta;

/// <summary>All items of the user, in the order of his document. The hero's equipment is marked.</summary>
public sealed class InventorySlotsGroup : IInventorySlotsGroup
{
    public List<Slot> inventorySlots = [];

    IEnumerable<Slot> IInventorySlotsGroup.Slots => inventorySlots;

    /// <summary>Does nothing if there is no such slot.</summary>
    public void PlaceInInventory(Item item, int index)
    {
        if (index < inventorySlots.Count) inventorySlots[index].PutItemInSLot(item);
    }

    public void Mark(HeroEquipmentDataBridge hero)
    {
        foreach (var slot in inventorySlots)
            if (slot.Item is EquippableItem item && hero.IsWorn(item)) slot.Select(strongSelection: true);
            else if (slot.isEquipped) slot.DeSelect(forceDeselect: true);
    }

    public Slot? Find(Item item) => inventorySlots.Find(slot => slot.Item == item);
    public Slot[] findSlotsWithItem(string? itemID) => [.. inventorySlots.Where(slot => slot.Item is { } item && item.itemID == itemID)];
}
