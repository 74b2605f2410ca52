namespace Fenholt.Meta;

/// <summary>Reads and changes the equipment and the quick bar of a hero. Without a hero, everything is empty.</summary>
public sealed class HeroEquipmentDataBridge(UserDataAccessService dataAccessService, HeroDataAccessor? heroData)
{
    public HeroEquipmentDataBridge(UserDataAccessService dataAccessService, string heroID)
        : this(dataAccessService, dataAccessService.progress.getHero(heroID)) { }

    /// <summary>Raised when he has equipped or removed an item.</summary>
    public event Action? onChange
    {
        add { if (heroData is not null) heroData.equipment.onChange += value; }
        remove { if (heroData is not null) heroData.equipment.onChange -= value; }
    }

    public bool isValid => heroData is not null;

    public void Equip(EquippableItem item, string slot) => Add(item.itemID, $"{item.equipType}", slot);
    public void EquipQuickBarItem(string item, string slot) => Add(item, nameof(SlotType.Expendable), slot);
    public void Unequip(string item) => heroData?.equipment.removeEquipment(item);

    public ItemInfo[] getEquippedItems() => heroData?.equipment.equipped ?? [];

    public bool IsWorn(Item item) => PlaceOf(item) is not null;
    public string? PlaceOf(Item item) => Array.Find(getEquippedItems(), record => record.item_id == item.itemID)?.slot;

    /// <summary>The id of the item in a slot of the quick bar.</summary>
    public string? IdAt(string place) => Array.Find(getEquippedItems(), record => record.slot == place)?.item_id;

    /// <summary>Whether another item may use the slot. A supply that is used up keeps it only until then.</summary>
    public bool IsFree(string place) =>
        IdAt(place) is not { } item || dataAccessService.progress.inventory.FindItemData(item) is not { count: > 0 };

    /// <param name="positions">The hero's records of these items, in the same order.</param>
    public ItemDataConfig[]? getEquippedQuickBarItemsConfigs(out ItemInfo[]? positions)
    {
        positions = null;
        if (heroData is null) return null;
        var (configs, records) = (new List<ItemDataConfig>(), new List<ItemInfo>());
        foreach (var record in getEquippedItems())
        {
            if (dataAccessService.configs.getItemConfigData(record.item_id ?? "") is not { } config)
            {
                Log.Error(
                    $"HeroEquipmentDataBridge. Can't find ItemDataConfigAccessor by id \"{record.item_id}\" equipped item. " +
                    "Config of this item will not be returned");
            }
            else if (config.type == DataStrings.Items.Types.consumable)
            {
                configs.Add(config.data);
                records.Add(record);
            }
        }
        positions = [.. records];
        return [.. configs];
    }

    void Add(string item, string type, string slot) =>
        heroData?.equipment.addEquipment(new() { item_id = item, item_type = type, slot = slot });
}
