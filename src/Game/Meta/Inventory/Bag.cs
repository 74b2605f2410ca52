namespace Fenholt.Meta;

public static class Bag
{
    /// <summary>What was used up before returns to its place on the quick bar.</summary>
    public static void PutIntoBag(this Component giver, UserProgressAccessor.Inventory inventory, Item item, int count = 1)
    {
        if (inventory.FindItemData(item.itemID) is null)
            inventory.AddItemInInventory(new() { item_id = item.itemID, item_type = item.itemType.ToString(), isUpdated = true });
        item.setItemData(inventory.FindItemData(item.itemID));
        item.ChangeCount(count);
        if (item is ExpendableItem) giver.Object.Scene?.Find<InGameQuickBar>()?.UpdateQuickBar();
    }
}
