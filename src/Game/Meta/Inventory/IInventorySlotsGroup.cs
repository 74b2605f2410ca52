namespace Fenholt.Meta;

/// <summary>Slots of one kind on an inventory screen.</summary>
public interface IInventorySlotsGroup
{
    IEnumerable<Slot> Slots { get; }

    Slot[] findSlotsWithItem(Item item) => [.. Slots.Where(slot => slot.Item == item)];
}
