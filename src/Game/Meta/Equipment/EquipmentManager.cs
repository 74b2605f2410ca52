namespace Fenholt.Meta;

/// <summary>
/// Puts things on the hero and at his hand, or takes them off: all of it in his record, which everybody who shows
/// him and his gear follows.
/// </summary>
public sealed class EquipmentManager : Component
{
    /// <summary>The ids of the places at hand.</summary>
    public string[] quickPlaces = [];

    HeroEquipmentDataBridge? _hero;

    /// <summary>The player has put something on or away.</summary>
    public event Action? OnRefresh;

    public void Setup(HeroEquipmentDataBridge hero) => _hero = hero;

    /// <summary>Onto the hero, where another piece makes way, or onto the first free place at hand.</summary>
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

    /// <summary>Whatever lies in that place changes places with the item, or leaves if that was not at hand.</summary>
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
