using System.Globalization;

namespace Fenholt.Meta;

/// <summary>What the selected item can do, and the button that puts it on or takes it off.</summary>
public sealed class ActionsWithInventoryItemPanel : Component
{
    public InventoryWeaponTextGUI textWeapon = null!;
    public InventoryArmourTextGUI textArmour = null!;
    public EquipUnequipBut weaponModalButtons = null!;
    public EquipUnequipBut armourModalButtons = null!;
    public Image armourIcon = null!;
    public string lightArmour = "";
    public string middleArmour = "";
    public string heavyArmour = "";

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
        DisplayItemParameters(item);
        ShowMode();
        (shown.equip.Object.Active ? shown.equip : shown.unequip).Select();
    }

    /// <summary>It is gear of that kind, or something to be used up in slots of that type.</summary>
    public bool ItemType(Slot slot, EquipmentType type, SlotType slotType) =>
        slot.Item is EquippableItem gear && gear.equipType == type || slot.Item is ExpendableItem expendable && expendable.itemType == slotType;

    public void DisplayItemParameters(Item item)
    {
        var config = _dataAccessService.configs.getItemConfigData(item.itemID)?.data;
        if (config is null) Log.Error($"There is no config of the item \"{item.itemID}\" to show");
        else if (config is ArmourItemDataConfig armour) SetArmourStats(armour, item);
        else SetWeaponStats(config as WeaponItemDataConfig, item);
    }

    public void SetWeaponStats(WeaponItemDataConfig? stats, Item item)
    {
        textWeapon.Name.Text = StringFormat(item.itemID);
        textWeapon.image.Picture = item.image;
        textWeapon.about.Text = item.about;
        textWeapon.numbers.SetActive(stats?.combat_params is not null);
        if (stats?.combat_params is not { } combat) return;
        textWeapon.damage.Text = Number(combat.damage);
        textWeapon.damageType.Text = combat.type ?? "";
        textWeapon.criticalDamage.Text = Number(combat.crit_dmg);
        textWeapon.criticalChance.Text = $"{Number(combat.crit_chance * 100)}%";
        textWeapon.attackSpeed.Text = Number(combat.attack_speed / 1000);
        textWeapon.attackRange.Text = Number(combat.range);
    }

    public void SetArmourStats(ArmourItemDataConfig stats, Item item)
    {
        textArmour.Name.Text = StringFormat(item.itemID);
        textArmour.image.Picture = item.image;
        textArmour.armour.Text = Number(stats.armor?.value ?? 0);
        textArmour.armourType.Text = stats.armor?.type ?? "";
        armourIcon.Picture = stats.armor?.type switch
        {
            "light" => lightArmour,
            "middle" => middleArmour,
            "heavy" => heavyArmour,
            _ => armourIcon.Picture,
        };
    }

    /// <summary>"iron_sword-2" is called Iron Sword.</summary>
    public static string StringFormat(string name)
    {
        var number = name.LastIndexOf('-');
        if (number >= 0 && number < name.Length - 1 && name.AsSpan(number + 1).IndexOfAnyExceptInRange('0', '9') < 0) name = name[..number];
        return string.Join(' ', name.Split('_', '-', ' ').Select(static word => word.Length == 0 ? word : char.ToUpperInvariant(word[0]) + word[1..].ToLowerInvariant()));
    }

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
        // What is worn lies in the inventory and once more on the hero or on his quick bar.
        var isWorn = _slotManager!.findSlotsWithItem(item).Length > 1;
        foreach (var buttons in (ReadOnlySpan<EquipUnequipBut>)[weaponModalButtons, armourModalButtons]) buttons.SetMode(isWorn, isOwned: item.Count != 0);
    }

    static string Number(float value) => value.ToString("0.##", CultureInfo.InvariantCulture);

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

        internal void SetMode(bool isWorn, bool isOwned)
        {
            equip.Object.SetActive(!isWorn);
            unequip.Object.SetActive(isWorn);
            equip.Interactable = isOwned;
        }
    }
}
