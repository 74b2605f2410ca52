/*
 * Takes over the item of an inventory slot and remembers that slot, so that equipping from a
 * different one can deselect the earlier one.
 */
namespace Fenholt.Meta;

/// <summary>Shows what the hero wears in one place.</summary>
public sealed class HeroEquipmentSlot : Slot
{
    public EquipmentType equipmentType;

    Slot? _itemInventorySlot;

    public void EquipItemFromInventorySlot(Slot inventorySlot)
    {
        Item = inventorySlot.Item;
        Refresh();
        // Equipping from the same slot again leaves its selection alone.
        if (_itemInventorySlot is { } before && before != inventorySlot) before.DeSelect(forceDeselect: false);
        _itemInventorySlot = inventorySlot;
    }

    public void Clear()
    {
        slotImage.Color = Empty;
        DeSelect(forceDeselect: true);
        Item = null;
        Refresh();
    }
}
