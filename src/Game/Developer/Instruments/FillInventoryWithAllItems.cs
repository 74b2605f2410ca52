namespace Fenholt.Developer;

/// <summary>Adds one of each item that the player does not have.</summary>
public sealed class FillInventoryWithAllItems : DataInstrument
{
    static readonly string[] s_unsafeItems = ["Bow-1", "Crossbow-1", "Spear-1", "fuel_refill", "halberd-1"];

    public bool ON = true;
    public bool fillInventoryForOneSession, fillInventoryIfEmpty, fillOnlySafeItems;

    public override void Activate()
    {
        var inventory = dataAccessService.progress.inventory;
        // The saved data lists all items, most of them with a count of 0.
        if (!ON || fillInventoryIfEmpty && inventory.items.Exists(static item => item.count > 0)) return;
        foreach (var id in dataAccessService.dataAccessor.configs.items.Keys)
        {
            var present = inventory.FindItemData(id);
            if (present is { count: > 0 } || fillOnlySafeItems && s_unsafeItems.Contains(id)) continue;
            var item = new ItemInfo { item_id = id, count = 1, isUpdated = true };
            if (fillInventoryForOneSession) inventory.AddItemInInventoryOnlyForThisSession(item);
            else if (present is null) inventory.AddItemInInventory(item);
            else present.count = 1;
        }
    }
}
