namespace Fenholt.Meta;

/// <summary>
/// Equips the hero and his quick bar, or removes items again. All changes go into his record, and the components that show his equipment follow it.
/// </summary>
public sealed class EquipmentManager : Component
{
    /// <summary>The ids of the quick bar's slots.</summary>
    public string[] quickPlaces = [];

    HeroEquipmentDataBridge? _hero;

    /// <summary>Raised when the player has equipped or removed an item.</summary>
    public event Action? OnRefresh;

    public void Setup(HeroEquipmentDataBridge hero) => _hero = hero;

    /// <summary>Equips the hero, replacing an item of the same kind, or uses the first free slot of the quick bar.</summary>
    public bool EquipItemFromInventroySlot(Slot slot)
    {
        if (_hero is null || slot.Item is not { Count: not 0 } item) return false;
        if (item is ExpendableItem supply)
        {
            _hero.Unequip(item.itemID);
            return Array.Find(quickPlaces, _hero.IsFree) is { } free && EquipInSlot(supply, free);
        }
        if (item is not EquippableItem gear) return false;
        if (_hero.IsWorn(gear)) return true;
        foreach (var worn in _hero.getEquippedItems())
            if (worn.item_type == $"{gear.equipType}")
                _hero.Unequip(worn.item_id!);
        _hero.Equip(gear, slot.slotId);
        OnRefresh?.Invoke();
        return true;
    }

    /// <summary>The item that was in this slot moves to the previous slot of the new one, or is removed if the new one had none.</summary>
    public bool EquipInSlot(ExpendableItem item, string place)
    {
        if (_hero is null || item.Count == 0) return false;
        var (before, other) = (_hero.PlaceOf(item), _hero.IdAt(place));
        if (before == place) return true;
        _hero.Unequip(item.itemID);
        if (other is not null) _hero.Unequip(other);
        _hero.EquipQuickBarItem(item.itemID, place);
        if (other is not null && before is not null) _hero.EquipQuickBarItem(other, before);
        OnRefresh?.Invoke();
        return true;
    }

    public void UnEquip(Item item)
    {
        if (_hero?.IsWorn(item) != true) return;
        _hero.Unequip(item.itemID);
        OnRefresh?.Invoke();
    }
}
