namespace Fenholt.Meta;

/// <summary>Sends an item to where it belongs: onto the hero or onto the quick bar.</summary>
public sealed class EquipmentManager : Component
{
    public SlotManager slotmanager = null!;

    /// <summary>The hero has put something on or away.</summary>
    public event Action? OnRefresh;

    public bool EquipItemFromInventroySlot(Slot slot) => slot.Item?.itemType switch
    {
        SlotType.Equipment => slotmanager.heroEquipmentPanel.Equip(slot, initialization: false),
        SlotType.Expendable => slotmanager.quickBarEquipmentPanel.Equip(slot, initialization: false),
        _ => false,
    };

    /// <summary>Puts the selected item there, if the slot takes its kind.</summary>
    public bool EquipItemFromSelectedToSlot(Slot target)
    {
        if (slotmanager.selected?.Item is not { } item || item.itemType != target.type) return false;
        if (item is ExpendableItem expendable)
        {
            slotmanager.quickBarEquipmentPanel.EquipInThisSlot(target, expendable, initialization: false);
        }
        else
        {
            target.Item = item;
            target.Refresh();
        }
        return true;
    }

    internal void Refresh() => OnRefresh?.Invoke();
}
