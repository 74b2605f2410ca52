/*
 * Binds each user record to its item and hands the items to consecutive slots, logging and
 * skipping records whose item is unknown.
 */
namespace Fenholt.Meta;

/// <summary>Lists the user's items without gaps, in the order of his document.</summary>
public sealed class InventoryPanel : Component
{
    public ItemDesignAssets itemsStore = new();
    public required SlotManager slotManager;

    public void ShowAllItemsInInventory(IReadOnlyList<ItemInfoAccessor> records)
    {
        var place = 0;
        foreach (var record in records)
        {
            if (itemsStore.findItem(record.item_id) is not { } item)
            {
                Log.Error($"There is no item \"{record.item_id}\". It will not be added to the inventory nor equipped");
                continue;
            }
            item.setItemData(record);
            // The place advances only here: if the second of three records is unknown, the third
            // still gets place 1.
            slotManager.inventorySlotsPanel.PlaceInInventory(item, place++);
        }
    }
}
