namespace Fenholt.Meta;

/// <summary>
/// Keeps the slots of one inventory screen together: which one is selected, and the moment in which the next
/// slot that is tapped takes the selected item.
/// </summary>
public sealed class SlotManager : Component
{
    public ActionsWithInventoryItemPanel? actionsWithItemPanel;
    public EquipmentManager _equipMag = null!;
    public HeroEquipmentPanel heroEquipmentPanel = new();
    public InventorySlotsGroup inventorySlotsPanel = new();
    public QuickBarEquipmentPanel quickBarEquipmentPanel = new();

    /// <summary>Shown while a place for an item is awaited.</summary>
    public SceneObject? undoSelectionText;

    bool _equipItemInNextSelectedSlot;

    public event Action? OnSelect;
    public event Action? OnDeselect;

    public Slot? selected { get; private set; }
    public bool LockedNavigation { get; private set; }
    public IReadOnlyList<Slot> GetExpendSlots => quickBarEquipmentPanel.quickBarSlots;

    public void Init()
    {
        actionsWithItemPanel?.Init(this);
        inventorySlotsPanel.Init(this, _equipMag);
        heroEquipmentPanel.Init(this);
        quickBarEquipmentPanel.Init(this, _equipMag);
    }

    /// <summary>Shows what a hero has on and at hand.</summary>
    public void Setup(HeroEquipmentDataBridge hero)
    {
        heroEquipmentPanel.SetupHeroEquipPanel(hero);
        quickBarEquipmentPanel.Setup(hero);
        selected = null;
        LeaveMoveMode();
        ResetSlots();
        if (hero.isValid) SetupInvWithHeroItemsFromData(hero.getEquippedItems());
    }

    public void ResetSlots()
    {
        inventorySlotsPanel.DeselectAll();
        quickBarEquipmentPanel.Reset();
        heroEquipmentPanel.Reset();
    }

    public void SetupInvWithHeroItemsFromData(ItemInfo[] items)
    {
        foreach (var record in items)
        {
            var slots = inventorySlotsPanel.findSlotsWithItem(record.item_id);
            if (slots.Length == 0)
            {
                Log.Error($"Item \"{record.item_id}\" that was equipped before is now not present in inventory");
                continue;
            }
            if (slots.Length > 1)
            {
                Log.Error("Items dublicates found in inventory when applying equipped items. This is not supposed to be");
                return;
            }
            var slot = slots[0];
            if (slot.Item!.itemType == SlotType.Equipment)
            {
                slot.Select(strongSelection: true);
                heroEquipmentPanel.Equip(slot, initialization: true);
            }
            else if (slot.Item.itemType == SlotType.Expendable)
            {
                quickBarEquipmentPanel.EquipInSlotWithId(slot, record.slot);
            }
        }
    }

    /// <summary>Something to look at, and for keys and gamepad to begin with.</summary>
    public void SelectFirst()
    {
        if (inventorySlotsPanel.inventorySlots.Find(static slot => !slot.isEmpty) is not { } slot) return;
        SelectThisSlot(slot);
        slot.Get<Selectable>()?.Select();
    }

    public void SelectThisSlot(Slot slot)
    {
        if (_equipItemInNextSelectedSlot)
        {
            _equipMag.EquipItemFromSelectedToSlot(slot);
            DeselectSelected();
            LeaveMoveMode();
        }
        else if (!slot.isEmpty)
        {
            // Keys and gamepad come back to it from the window that opens now.
            slot.Get<Selectable>()?.Select();
            actionsWithItemPanel?.ShowActionsForItemInSLot(slot);
            DeselectSelected();
            selected = slot;
            slot.Select(strongSelection: false);
            OnSelect?.Invoke();
        }
    }

    /// <summary>Refused for what lies on the quick bar already.</summary>
    public bool tryGoToItemMoveMode(Item item)
    {
        if (quickBarEquipmentPanel.findSlotsWithItem(item).Length > 0) return false;
        quickBarEquipmentPanel.HighlightEmptySLots();
        _equipItemInNextSelectedSlot = true;
        NavigationLock(true);
        return true;
    }

    public void UnequipFromNotInventorySlot(Slot slot)
    {
        slot.DeSelect(forceDeselect: true);
        if (inventorySlotsPanel.Contains(slot)) return;
        slot.tryPerformUnequipActions();
        slot.Item = null;
        slot.Refresh();
        selected = null;
    }

    /// <summary>Puts it on the hero, or on a free place of his quick bar.</summary>
    public void PutOn(Item item)
    {
        if (inventorySlotsPanel.findSlotsWithItem(item) is [var slot, ..]) slot.UseItem();
    }

    /// <summary>For what was dragged onto a place of the quick bar.</summary>
    public void PutOnQuickBar(Item item, ExpendableSlot slot)
    {
        if (item is ExpendableItem expendable) quickBarEquipmentPanel.EquipInThisSlot(slot, expendable, initialization: false);
    }

    /// <summary>Off the hero or his quick bar, wherever it is.</summary>
    public void TakeOff(Item item)
    {
        foreach (var slot in findSlotsWithItem(item))
        {
            UnequipFromNotInventorySlot(slot);
            heroEquipmentPanel.Unequip(slot);
        }
    }

    public Slot[] findSlotsWithItem(Item item) =>
        [.. quickBarEquipmentPanel.findSlotsWithItem(item), .. inventorySlotsPanel.findSlotsWithItem(item), .. heroEquipmentPanel.findSlotsWithItem(item)];

    public void NavigationLock(bool locked)
    {
        LockedNavigation = locked;
        undoSelectionText?.SetActive(locked);
    }

    void LeaveMoveMode()
    {
        quickBarEquipmentPanel.ResetSlots();
        _equipItemInNextSelectedSlot = false;
        NavigationLock(false);
    }

    public void DeselectSelected()
    {
        if (selected is null) return;
        selected.DeSelect(forceDeselect: false);
        selected = null;
        OnDeselect?.Invoke();
    }
}
