namespace Fenholt.Meta;

/// <summary>What the selected item can do, and the button that puts it on or takes it off.</summary>
public sealed class ActionsWithInventoryItemPanel : Component
{
    public required ItemNumbers numbers;
    public required EquipUnequipBut weaponModalButtons;
    public required EquipUnequipBut armourModalButtons;

    UserDataAccessService _dataAccessService = null!;
    SlotManager? _slotManager;
    Slot? _slot;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => _dataAccessService = dataAccessService;

    public void Init(SlotManager slotManager)
    {
        if (_slotManager is null)
        {
            weaponModalButtons.Bind(this);
            armourModalButtons.Bind(this);
            slotManager._equipMag.OnRefresh += ShowMode;
        }
        _slotManager = slotManager;
    }

    public void ShowActionsForItemInSLot(Slot slot)
    {
        _slot = slot;
        var item = slot.Item!;
        var (shown, hidden) = ItemType(slot, EquipmentType.Weapon, SlotType.Expendable)
            ? (weaponModalButtons, armourModalButtons)
            : (armourModalButtons, weaponModalButtons);
        hidden.modalWindow.Object.SetActive(false);
        shown.modalWindow.Object.SetActive(true);
        Object.SetActive(true);
        numbers.DisplayItemParameters(_dataAccessService, item);
        ShowMode();
        (shown.equip.Object.Active ? shown.equip : shown.unequip).Select();
    }

    /// <summary>It is gear of that kind, or something to be used up in slots of that type.</summary>
    public bool ItemType(Slot slot, EquipmentType type, SlotType slotType) =>
        slot.Item is EquippableItem gear && gear.equipType == type || slot.Item is ExpendableItem expendable && expendable.itemType == slotType;

    public void EquipSelectedItem()
    {
        if (_slot?.Item is not { } item) return;
        if (item.itemType != SlotType.Expendable || !_slotManager!.tryGoToItemMoveMode(item)) _slot.UseItem();
        CloseWindow();
    }

    public void Unequip()
    {
        if (_slot?.Item is { } item) _slotManager!.TakeOff(item);
        CloseWindow();
    }

    public void CloseWindow()
    {
        var open = weaponModalButtons.modalWindow.Object.Active ? weaponModalButtons : armourModalButtons;
        open.modalWindow.CloseScrollTween(destroy: false);
    }

    /// <summary>The scroll rolls up by itself; its item is no longer looked at.</summary>
    public void CloseWindowButton() => _slotManager!.DeselectSelected();

    void ShowMode()
    {
        if (_slot?.Item is not { } item) return;
        var isWorn = _slotManager!.IsWorn(item);
        var (on, off) = item.itemType == SlotType.Expendable
            ? (Phrase.Of("bag.take-along"), Phrase.Of("bag.leave"))
            : (Phrase.Of("bag.equip"), Phrase.Of("bag.take-off"));
        foreach (var buttons in (ReadOnlySpan<EquipUnequipBut>)[weaponModalButtons, armourModalButtons])
            buttons.SetMode(isWorn, isOwned: item.Count != 0, on, off);
    }

    /// <summary>A window and the button in it that fits the moment.</summary>
    public sealed class EquipUnequipBut
    {
        public required ScrollModal modalWindow { get; init; }
        public required Button equip { get; init; }
        public required Button unequip { get; init; }

        internal void Bind(ActionsWithInventoryItemPanel actions)
        {
            equip.onClick.AddListener(actions.EquipSelectedItem);
            unequip.onClick.AddListener(actions.Unequip);
            modalWindow.closeButton!.onClick.AddListener(actions.CloseWindowButton);
        }

        internal void SetMode(bool isWorn, bool isOwned, Phrase on, Phrase off)
        {
            equip.Object.GetBelow<Label>(includeInactive: true)?.Phrase = isOwned ? on : Phrase.Of("bag.not-yours");
            unequip.Object.GetBelow<Label>(includeInactive: true)?.Phrase = off;
            equip.Object.SetActive(!isWorn);
            unequip.Object.SetActive(isWorn);
            equip.Interactable = isOwned;
        }
    }
}
