/*
 * Manages the slots for supplies and mirrors changes by the player into the hero's record through
 * the bridge. Equip looks for a place itself, EquipInThisSlot takes the one the player chose, and
 * EquipInSlotWithId only displays what the record already says. Init has to come first, as it sets
 * the managers and gives the slots tryUnequip as their callback; until Setup supplies a bridge,
 * changes reach only the bar.
 */
namespace Fenholt.Meta;

/// <summary>Fills the quick bar, and keeps the hero's record of what lies where on it.</summary>
public sealed class QuickBarEquipmentPanel : IInventorySlotsGroup
{
    public List<ExpendableSlot> _quickBarSlots = [];

    HeroEquipmentDataBridge? _heroEquipDataBridge;
    EquipmentManager _equipMag = null!;

    public SlotManager slotManager { get; private set; } = null!;
    public List<ExpendableSlot> quickBarSlots => _quickBarSlots;

    public void Init(SlotManager manager, EquipmentManager equipMag)
    {
        (slotManager, _equipMag) = (manager, equipMag);
        foreach (var slot in _quickBarSlots) slot.Init(manager, equipMag, tryUnequip);
    }

    public void Setup(HeroEquipmentDataBridge hero) => _heroEquipDataBridge = hero;

    /// <summary>Into the first free place. What lies on the bar already moves there.</summary>
    public bool Equip(Slot slotToEquip, bool initialization)
    {
        if (slotToEquip.Item is not ExpendableItem item) return false;
        // Taking the item off first frees its own place for the search below. With slot 0 taken,
        // slot 1 empty and the item in slot 2, it moves to slot 1.
        if (_quickBarSlots.Find(slot => slot.Item == item) is { } before) UnEquip(before);
        var index = _quickBarSlots.FindIndex(static slot => slot.isEmpty);
        if (index < 0) return false;
        EquipInSlot(item, index);
        // When the bar is filled from existing data, the placement is not recorded or announced.
        if (initialization) return true;
        Record(item, _quickBarSlots[index]);
        _equipMag.Refresh();
        return true;
    }

    /// <summary>As the hero's record says.</summary>
    public bool EquipInSlotWithId(Slot slotItemContainer, string? slotID)
    {
        var index = _quickBarSlots.FindIndex(slot => slot.slotId == slotID);
        // An unknown slot id gives -1 and is refused, as is anything that is not a supply.
        if (index < 0 || slotItemContainer.Item is not ExpendableItem item) return false;
        EquipInSlot(item, index);
        return true;
    }

    /// <summary>Whatever lay there changes places with the item, or leaves the bar if that was not on it.</summary>
    public void EquipInThisSlot(Slot slot, ExpendableItem item, bool initialization)
    {
        // Dropping an item on its own place changes no record; the slot is merely redrawn.
        if (slot.Item != item && !initialization)
        {
            // Both are read before anything is cleared, since UnEquip empties the slots. If A lies
            // in slot 0 and is dropped on B in slot 1, both records go, then A is recorded in slot
            // 1 and B in slot 0.
            var (before, other) = (_quickBarSlots.Find(place => place.Item == item), slot.Item as ExpendableItem);
            if (before is not null) UnEquip(before);
            if (other is not null) UnEquip(slot);
            // Has to follow the removals: the record is removed by item, so a later UnEquip of the
            // same item would take the new entry with it.
            Record(item, slot);
            if (before is not null && other is not null)
            {
                Record(other, before);
                EquipInSlot(other, _quickBarSlots.IndexOf(before));
            }
        }
        slot.Item = item;
        slot.Refresh();
        UndoSelection();
        if (!initialization) _equipMag.Refresh();
    }

    /// <summary>
    /// Changes the bar alone; a caller that makes a new placement has to record it. The index must
    /// be that of an existing slot.
    /// </summary>
    public void EquipInSlot(ExpendableItem item, int index)
    {
        _quickBarSlots[index].Item = item;
        _quickBarSlots[index].Refresh();
        UndoSelection();
    }

    public void UnEquip(Slot slot)
    {
        // The record is changed first, because the item is needed for it and is gone from the slot
        // afterwards.
        if (slot.Item is { } item) _heroEquipDataBridge?.Unequip(item);
        slot.Item = null;
        slot.Refresh();
    }

    /// <summary>
    /// Removes, clears the selection and announces the change. It returns true for an empty slot as
    /// well.
    /// </summary>
    public bool tryUnequip(Slot slot)
    {
        UnEquip(slot);
        UndoSelection();
        _equipMag.Refresh();
        return true;
    }

    /// <summary>
    /// Ends the highlighting from HighlightEmptySLots, which is why each placement calls it.
    /// </summary>
    public void UndoSelection()
    {
        foreach (var slot in _quickBarSlots) slot.DeSelect(forceDeselect: false);
    }

    public void ResetSlots() => UndoSelection();

    public void HighlightEmptySLots()
    {
        foreach (var slot in _quickBarSlots)
            if (slot.isEmpty)
                slot.Select(strongSelection: false);
    }

    /// <summary>
    /// Empties the display without removing the items from the hero's record.
    /// </summary>
    public void Reset()
    {
        foreach (var slot in _quickBarSlots) slot.Clear();
    }

    public Slot[] findSlotsWithItem(Item item) => [.. _quickBarSlots.Where(slot => slot.Item == item)];
    public void UnequipItemFromSlot(Slot slot) => slotManager.UnequipFromNotInventorySlot(slot);

    void Record(ExpendableItem item, Slot slot) => _heroEquipDataBridge?.EquipQuickBarItem(item, slot.slotId);
}
