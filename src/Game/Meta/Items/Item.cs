namespace Fenholt.Meta;

/// <summary>A kind of item. The user's record with the same id contains how many he has.</summary>
public class Item
{
    public required string itemID { get; init; }
    public SlotType itemType { get; init; }

    /// <summary>The picture in the slots.</summary>
    public string image { get; init; } = "";

    /// <summary>Describes the use of items without values.</summary>
    public Phrase about { get; init; } = Phrase.Empty;

    /// <summary>The effects on the hero who uses it.</summary>
    public List<ItemFunction> functions { get; init; } = [];

    public ItemInfoAccessor? itemData { get; set; }

    /// <summary>-1 while there is no record.</summary>
    public int Count => itemData?.count ?? -1;

    public void setItemData(ItemInfoAccessor? record) => itemData = record;

    /// <summary>Adds items to the user's inventory, also of a kind that he did not have before.</summary>
    public void AddTo(UserProgressAccessor.Inventory inventory, int count = 1)
    {
        if (inventory.FindItemData(itemID) is null)
            inventory.AddItemInInventory(new() { item_id = itemID, item_type = itemType.ToString(), isUpdated = true });
        setItemData(inventory.FindItemData(itemID));
        ChangeCount(count);
    }

    public virtual void ChangeCount(int value)
    {
        if (itemData is { } record) record.count = Math.Max(record.count + value, 0);
    }
}
