namespace Fenholt.Meta;

/// <summary>
/// One inventory screen: which slot is selected, and the moment in which the next slot that is tapped takes the
/// selected item. What the slots hold is read from the hero's record whenever that changes.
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

    HeroEquipmentDataBridge? _hero;

    public event Action? OnSelect;
    public event Action? OnDeselect;

    public Slot? selected { get; private set; }

    /// <summary>The next slot that is tapped takes the selected item.</summary>
    public bool LockedNavigation { get; private set; }

    IInventorySlotsGroup[] Groups => [quickBarEquipmentPanel, inventorySlotsPanel, heroEquipmentPanel];

    public void Init()
    {
        actionsWithItemPanel?.Init(this);
        foreach (var group in Groups)
            foreach (var slot in group.Slots)
                slot.Init(this);
    }

    /// <summary>Shows what a hero has on and at hand.</summary>
    public void Setup(HeroEquipmentDataBridge hero)
    {
        Forget();
        _hero = hero;
        _hero.onChange += SetupInvWithHeroItemsFromData;
        _equipMag.Setup(hero);
        selected = null;
        NavigationLock(false);
        foreach (var slot in inventorySlotsPanel.inventorySlots) slot.DeSelect(forceDeselect: true);
        // A supply that is used up keeps its place at hand.
        foreach (var record in hero.getEquippedItems())
            if (record.item_type != nameof(SlotType.Expendable) && inventorySlotsPanel.findSlotsWithItem(record.item_id).Length == 0)
                Log.Error($"Item \"{record.item_id}\" that was equipped before is now not present in inventory");
        SetupInvWithHeroItemsFromData();
    }

    /// <summary>Something to look at, and for keys and gamepad to begin with: what the hero wears, before all else.</summary>
    public void SelectFirst()
    {
        var slots = inventorySlotsPanel.inventorySlots;
        if ((slots.Find(static slot => slot.isEquipped) ?? slots.Find(static slot => !slot.isEmpty)) is not { } slot) return;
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
            // Keys and gamepad come back to it from the window that opens now.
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

    /// <summary>Refused for what lies on the quick bar already.</summary>
    public bool tryGoToItemMoveMode(Item item)
    {
        if (IsWorn(item)) return false;
        quickBarEquipmentPanel.HighlightEmptySLots();
        NavigationLock(true);
        return true;
    }

    public Slot[] findSlotsWithItem(Item item) => [.. Groups.SelectMany(group => group.findSlotsWithItem(item))];

    /// <summary>The hero has it on or at hand, so that it lies in two places.</summary>
    public bool IsWorn(Item item) => findSlotsWithItem(item).Length > 1;

    /// <summary>Puts it on the hero, or on a free place of his quick bar.</summary>
    public void PutOn(Item item) => inventorySlotsPanel.Find(item)?.UseItem();

    /// <summary>For what was dragged onto a place of the quick bar.</summary>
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

    /// <summary>The record outlives the screen.</summary>
    void Forget()
    {
        if (_hero is not null) _hero.onChange -= SetupInvWithHeroItemsFromData;
        _hero = null;
    }
}
