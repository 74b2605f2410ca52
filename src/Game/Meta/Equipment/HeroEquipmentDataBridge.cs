namespace Fenholt.Meta;

/// <summary>Reads and changes what a hero wears and carries at hand. Nobody's gear stays empty.</summary>
public sealed class HeroEquipmentDataBridge(UserDataAccessService dataAccessService, HeroDataAccessor? heroData)
{
    public HeroEquipmentDataBridge(UserDataAccessService dataAccessService, string heroID)
        : this(dataAccessService, dataAccessService.progress.getHero(heroID)) { }

    public bool isValid => heroData is not null;

    public void Equip(EquippableItem item, string slot) => Add(item, item.equipType.ToString(), slot);
    public void EquipQuickBarItem(ExpendableItem item, string slot) => Add(item, item.itemType.ToString(), slot);
    public void Unequip(Item item) => heroData?.equipment.removeEquipment(item.itemID);

    public ItemInfo[] getEquippedItems() => heroData?.equipment.equipped ?? [];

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
                Log.Error($"HeroEquipmentDataBridge. Cant find ItemDataConfigAccessor by id \"{record.item_id}\" equipped item. Config of this item will not be returned");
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

    void Add(Item item, string type, string slot) =>
        heroData?.equipment.addEquipment(new() { item_id = item.itemID, item_type = type, slot = slot });
}
