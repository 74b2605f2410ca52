namespace Fenholt.Meta;

/// <summary>Slots of one kind on an inventory screen.</summary>
public interface IInventorySlotsGroup
{
    SlotManager slotManager { get; }
    Slot[] findSlotsWithItem(Item item);
    void UnequipItemFromSlot(Slot slot);
}
