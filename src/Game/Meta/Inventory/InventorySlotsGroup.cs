namespace Fenholt.Meta;

/// <summary>What the user owns, in the order of his document.</summary>
public sealed class InventorySlotsGroup : IInventorySlotsGroup
{
    public List<Slot> invSlots = [];

    public SlotManager slotManager { get; private set; } = null!;
    public List<Slot> inventorySlots => invSlots;

    public Slot? FirstFreeSlot => invSlots.Find(static slot => slot is { locked: false, isEmpty: true });

    public void Init(SlotManager manager, EquipmentManager equipMag)
    {
        slotManager = manager;
        foreach (var slot in invSlots) slot.Init(manager, equipMag);
    }

    /// <summary>Nothing happens when the place does not exist.</summary>
    public void PlaceInInventory(Item item, int index)
    {
        if (index >= invSlots.Count) return;
        invSlots[index].PutItemInSLot(item);
        invSlots[index].Refresh();
    }

    public void PlaceInInventory(Item item)
    {
        if (FirstFreeSlot is not { } slot) return;
        slot.Item = item;
        slot.Refresh();
    }

    public bool Contains(Slot slot) => invSlots.Contains(slot);
    public Slot[] findSlotsWithItem(Item item) => [.. invSlots.Where(slot => slot.Item == item)];
    public Slot[] findSlotsWithItem(string? itemID) => [.. invSlots.Where(slot => slot.Item is { } item && item.itemID == itemID)];
    public void UnequipItemFromSlot(Slot slot) => slotManager.UnequipFromNotInventorySlot(slot);

    public void DeselectAll()
    {
        foreach (var slot in invSlots) slot.DeSelect(forceDeselect: true);
    }
}
