/*
 * Keeps three things in step when gear is put on or taken off: the slots on the hero, his
 * equipment record behind the bridge, and his picture. Equip starts from an inventory slot, picks
 * the hero slot by equipment type, replaces what is there and then updates record and picture.
 * Unequip is handed to the hero slots as their callback in Init. Init has to run before Equip,
 * which needs slotManager; without SetupHeroEquipPanel the record calls are skipped.
 */
namespace Fenholt.Meta;

/// <summary>The places on the hero, one for each kind of gear. What is put there dresses his picture, too.</summary>
public sealed class HeroEquipmentPanel : IInventorySlotsGroup
{
    public HeroEquipmentSlot[] slotsForEquipment = [];
    public InventoryPlayerSwitcher? heroVisuals;

    /// <summary>Instead of the hero whom the player chose among several.</summary>
    public HeroVisual? heroVisual;

    HeroEquipmentDataBridge? _heroEquipDataBridge;

    public SlotManager slotManager { get; private set; } = null!;

    /// <summary>
    /// A fixed heroVisual takes precedence; otherwise the choice is read again on each use, so it
    /// follows the player's selection.
    /// </summary>
    HeroVisual? Visual => heroVisual ?? heroVisuals?.choosedHeroVisual;

    public void Init(SlotManager manager)
    {
        slotManager = manager;
        foreach (var slot in slotsForEquipment) slot.Init(manager, equipment: null, Unequip);
    }

    public void SetupHeroEquipPanel(HeroEquipmentDataBridge hero) => _heroEquipDataBridge = hero;

    /// <param name="slotToEquip">Where the item lies in the inventory.</param>
    /// <param name="initialization">The hero's record says so already.</param>
    public bool Equip(Slot slotToEquip, bool initialization)
    {
        // Refuses an empty slot, an item that is not gear, and gear with a count of zero, before
        // anything has changed.
        if (slotToEquip.Item is not EquippableItem { Count: not 0 } item) return false;
        if (getFirstSlotForType(item.equipType) is not { } heroSlot)
        {
            Log.Error($"There is no slot for this type of item {item.equipType}");
            return false;
        }
        if (heroSlot.Item is { } worn)
        {
            _heroEquipDataBridge?.Unequip(worn);
            // The replaced item may still be marked as worn in the inventory, so the slots that
            // hold it are deselected before the new one is selected.
            foreach (var slot in slotManager.inventorySlotsPanel.findSlotsWithItem(worn)) slot.DeSelect(forceDeselect: true);
        }
        heroSlot.EquipItemFromInventorySlot(slotToEquip);
        slotToEquip.Select(strongSelection: false);
        // While the screen is filled from the record, the new item is neither written back nor
        // announced by a refresh.
        if (!initialization)
        {
            _heroEquipDataBridge?.Equip(item, slotToEquip.slotId);
            slotManager._equipMag.Refresh();
        }

        // A missing picture is only logged. Slot and record have already changed by now, so the
        // method still returns true.
        if (Visual is null) Log.Error("There is no link to heroVisuals so we cant represent visually hero with equipped item");
        else if (Visual.Visual is null) Log.Error("There is no spriteChanger in visual so we cant represent visually hero with equipped item");
        else Visual.Visual.ChangeEquipment(item);
        return true;
    }

    /// <summary>Takes an item off the hero's record and picture; the slot keeps it.</summary>
    public bool Unequip(Slot slotToUnequip)
    {
        switch (slotToUnequip.Item)
        {
            case null:
                // Nothing to take off counts as success.
                return true;
            case ExpendableItem expendable:
                _heroEquipDataBridge?.Unequip(expendable);
                return true;
            case EquippableItem gear:
                _heroEquipDataBridge?.Unequip(gear);
                Visual?.Visual?.RemoveEquipment(gear.equipType);
                // For a slot outside the hero's panel the work ends with record and picture; only
                // a hero slot also gets its image colour reset and triggers a refresh.
                if (slotToUnequip is not HeroEquipmentSlot) return true;
                slotToUnequip.slotImage.Color = Slot.Empty;
                slotManager._equipMag.Refresh();
                return true;
            // Reached when itemType says expendable but the object is not an ExpendableItem, since
            // that class was handled above.
            case { itemType: SlotType.Expendable }:
                Log.Error("Trying to unequip ExpendableItem but this is not ExpendableItem. Unequipping failed");
                return false;
            default:
                Log.Error("Trying to unequip EquippableItem but this is not EquippableItem. Unequipping failed");
                return false;
        }
    }

    public HeroEquipmentSlot? getFirstSlotForType(EquipmentType type) => Array.Find(slotsForEquipment, slot => slot.equipmentType == type);

    public void Reset()
    {
        foreach (var slot in slotsForEquipment) slot.Clear();
        // Clear deals only with the slot itself, so the picture has to be stripped separately.
        Visual?.Visual?.RemoveAll();
    }

    public Slot[] findSlotsWithItem(Item item) => Array.FindAll(slotsForEquipment, slot => slot.Item == item);
    public void UnequipItemFromSlot(Slot slot) => slotManager.UnequipFromNotInventorySlot(slot);
}
