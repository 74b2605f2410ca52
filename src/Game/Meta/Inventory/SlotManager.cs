namespace Fenholt.Meta;

/// <summary>
/// One inventory screen with its selected slot. It also has a mode in which the selected item moves to the next slot that the player taps. The
/// contents are read from the hero's record whenever that changes.
/// </summary>
public sealed class SlotManager : Component
{
    public ActionsWithInventoryItemPanel? actionsWithItemPanel;
    public EquipmentManager _equipMag = null!;
    public HeroEquipmentPanel heroEquipmentPanel = new();
    public InventorySlotsGroup inventorySlotsPanel = new();
    public QuickBarEquipmentPanel quickBarEquipmentPanel = new();

    /// <summary>Shown while the player has to choose a slot for an item.</summary>
    public SceneObject? undoSelectionText;

    HeroEquipmentDataBridge? _hero;

    public event Action? OnSelect;
    public event Action? OnDeselect;

    public Slot? selected { get; private set; }

    /// <summary>Whether the next slot that the player taps receives the selected item.</summary>
    public bool LockedNavigation { get; private set; }

    IInventorySlotsGroup[] Groups => [quickBarEquipmentPanel, inventorySlotsPanel, heroEquipmentPanel];

    public void Init()
    {
        actionsWithItemPanel?.Init(this);
        foreach (var group in Groups)
            foreach (var slot in group.Slots)
                slot.Init(this);
    }

    /// <summary>Shows the equipment and the quick bar of a hero.</summary>
    public void Setup(HeroEquipmentDataBridge hero)
    {
        Forget();
        _hero = hero;
        _hero.onChange += SetupInvWithHeroItemsFromData;
        _equipMag.Setup(hero);
        selected = null;
        NavigationLock(false);
        foreach (var slot in inventorySlotsPanel.inventorySlots) slot.DeSelect(forceDeselect: true);
        // A supply that is used up keeps its slot on the quick bar.
        foreach (var record in hero.getEquippedItems())
            if (record.item_type != nameof(SlotType.Expendable) && inventorySlotsPanel.findSlotsWithItem(record.item_id).Length == 0)
                Log.Error($"Item \"{record.item_id}\" that was equipped before is now not present in inventory");
        SetupInvWithHeroItemsFromData();
    }

    /// <summary>Selects a slot to look at, from which keys and gamepad can start: a new find, or else worn equipment.</summary>
    public void SelectFirst(Item? found = null)
    {
        var slots = inventorySlotsPanel.inventorySlots;
        var first = found is null ? null : inventorySlotsPanel.Find(found);
        if ((first ?? slots.Find(static slot => slot.isEquipped) ?? slots.Find(static slot => !slot.isEmpty)) is not { } slot) return;
        SelectThisSlot(slot);
        slot.Get<Selectable>()?.Select();
    }

    public void SelectThisSlot(Slot slot)
    {
        if (LockedNavigation)
        {
            if (selected?.Item is ExpendableItem item && slot is ExpendableSlot) _equipMag.EquipInSlot(item, slot.slotId);
            DeselectSelected();
            NavigationLock(false);
        }
        else if (!slot.isEmpty)
        {
            // Keys and gamepad return to this slot from the window that opens now.
            slot.Get<Selectable>()?.Select();
            actionsWithItemPanel?.ShowActionsForItemInSLot(slot);
            DeselectSelected();
            selected = slot;
            slot.Select(strongSelection: false);
            OnSelect?.Invoke();
        }
    }

    public void DeselectSelected()
    {
        if (selected is null) return;
        selected.DeSelect(forceDeselect: false);
        selected = null;
        OnDeselect?.Invoke();
    }

    /// <summary>Returns false for items that are already on the quick bar.</summary>
    public bool tryGoToItemMoveMode(Item item)
    {
        if (IsWorn(item)) return false;
        quickBarEquipmentPanel.HighlightEmptySLots();
        NavigationLock(true);
        return true;
    }

    public Slot[] findSlotsWithItem(Item item) => [.. Groups.SelectMany(group => group.findSlotsWithItem(item))];

    /// <summary>Whether the hero wears it or has it on the quick bar, so that it is shown in two slots.</summary>
    public bool IsWorn(Item item) => findSlotsWithItem(item).Length > 1;

    /// <summary>Equips the hero with it, or uses a free slot of his quick bar.</summary>
    public void PutOn(Item item) => inventorySlotsPanel.Find(item)?.UseItem();

    /// <summary>For items that were dragged onto a slot of the quick bar.</summary>
    public void PutOnQuickBar(Item item, ExpendableSlot slot)
    {
        if (item is ExpendableItem supply) _equipMag.EquipInSlot(supply, slot.slotId);
    }

    public void TakeOff(Item item) => _equipMag.UnEquip(item);

    protected override void OnDisabled() => Forget();

    void NavigationLock(bool locked)
    {
        LockedNavigation = locked;
        undoSelectionText?.SetActive(locked);
        if (!locked) quickBarEquipmentPanel.ResetSlots();
    }

    void SetupInvWithHeroItemsFromData()
    {
        Item[] worn = [.. inventorySlotsPanel.inventorySlots.Select(static slot => slot.Item).OfType<Item>().Where(_hero!.IsWorn)];
        inventorySlotsPanel.Mark(_hero);
        heroEquipmentPanel.SetupHeroEquipPanel(worn);
        quickBarEquipmentPanel.Setup(worn, _hero!);
    }

    /// <summary>Unsubscribes, because the record exists longer than the screen.</summary>
    void Forget()
    {
        if (_hero is not null) _hero.onChange -= SetupInvWithHeroItemsFromData;
        _hero = null;
    }
}
