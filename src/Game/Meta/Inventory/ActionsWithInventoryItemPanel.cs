/*
 * Keeps the chosen slot in _slot and lets two windows act on it, one for weapons and supplies, the
 * other for armour. Init must come first, as it connects the buttons and provides the manager they
 * use. ShowActionsForItemInSLot then opens the fitting window, and ShowMode picks its equip or
 * unequip button, again whenever the equipment reports a refresh. Pressing either button passes
 * the item to the slot or the manager and closes the window.
 */
namespace Fenholt.Meta;

/// <summary>Shows the values of the selected item, and the button that equips or removes it.</summary>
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
        // Connects only on the first call; repeating it would add the listeners twice, and one
        // click would then act twice.
        if (_slotManager is null)
        {
            weaponModalButtons.Bind(this);
            armourModalButtons.Bind(this);
            slotManager._equipMag.OnRefresh += ShowMode;
        }
        _slotManager = slotManager;
    }

    /// <summary>
    /// The slot must contain an item. Focus is set last, because only ShowMode decides which of the
    /// two buttons is active.
    /// </summary>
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

    /// <summary>Whether the slot contains equipment of this kind, or a supply of this slot type.</summary>
    public bool ItemType(Slot slot, EquipmentType type, SlotType slotType) =>
        slot.Item is EquippableItem gear && gear.equipType == type || slot.Item is ExpendableItem expendable && expendable.itemType == slotType;

    public void EquipSelectedItem()
    {
        if (_slot?.Item is not { } item) return;
        // A supply reaches UseItem only if tryGoToItemMoveMode returns false; other items go there
        // directly.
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
        // If the weapon window is not active, the armour window is taken to be the open one.
        var open = weaponModalButtons.modalWindow.Object.Active ? weaponModalButtons : armourModalButtons;
        open.modalWindow.CloseScrollTween(destroy: false);
    }

    /// <summary>The window closes itself, so this only ends the selection of its item.</summary>
    public void CloseWindowButton() => _slotManager!.DeselectSelected();

    void ShowMode()
    {
        // A refresh can arrive before a slot was chosen or after its item has gone.
        if (_slot?.Item is not { } item) return;
        var isWorn = _slotManager!.IsWorn(item);
        var (on, off) = item.itemType == SlotType.Expendable
            ? (Phrase.Of("bag.take-along"), Phrase.Of("bag.leave"))
            : (Phrase.Of("bag.equip"), Phrase.Of("bag.take-off"));
        // Sets the hidden window as well. Only a count of 0 means not owned; the -1 of an item
        // without a record passes.
        foreach (var buttons in (ReadOnlySpan<EquipUnequipBut>)[weaponModalButtons, armourModalButtons])
            buttons.SetMode(isWorn, isOwned: item.Count != 0, on, off);
    }

    /// <summary>A window with the two buttons, of which the suitable one is shown.</summary>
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
            // Inactive objects are searched too, since each call leaves one of the two buttons
            // hidden.
            equip.Object.GetBelow<Label>(includeInactive: true)?.Phrase = isOwned ? on : Phrase.Of("bag.not-yours");
            unequip.Object.GetBelow<Label>(includeInactive: true)?.Phrase = off;
            equip.Object.SetActive(!isWorn);
            unequip.Object.SetActive(isWorn);
            equip.Interactable = isOwned;
        }
    }
}
