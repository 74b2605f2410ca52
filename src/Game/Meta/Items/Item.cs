namespace Fenholt.Meta;

/// <summary>A kind of thing that heroes own; the user's record of the same id counts how many.</summary>
public class Item
{
    public required string itemID { get; init; }
    public SlotType itemType { get; init; }

    /// <summary>The picture that slots show.</summary>
    public string image { get; init; } = "";

    /// <summary>What it is good for, where numbers do not tell.</summary>
    public Phrase about { get; init; } = Phrase.Empty;

    /// <summary>What happens to the hero who uses it.</summary>
    public List<ItemFunction> functions { get; init; } = [];

    public ItemInfoAccessor? itemData { get; set; }

    /// <summary>-1 while no record is bound.</summary>
    public int Count => itemData?.count ?? -1;

    public void setItemData(ItemInfoAccessor? record) => itemData = record;

    /// <summary>The user has more of it, also if he had never heard of such things.</summary>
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
