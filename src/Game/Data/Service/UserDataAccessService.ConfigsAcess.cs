namespace Fenholt.Data;

public sealed partial class UserDataAccessService
{
    /// <summary>Finds balance configs by id. Returns null for an unknown id.</summary>
    public sealed class ConfigsAcess(UserDataAccessService service)
    {
        ConfigsDataAccessor Configs => service.dataAccessor.configs;

        public StructureConfigDataAccessor? GetStrucutureConfig(string structureId) => Configs.structures.GetValueOrDefault(structureId);

        /// <summary>By damage type: the effect of the damage on each type of armour.</summary>
        public OrderedDictionary<string, AttackModificatorsDataAccessor> GetAttackModificatorsConfig() => Configs.attack_modificators;

        public UnitDataAccessor? GetUnitConfig(string unitID) => Configs.units.GetValueOrDefault(unitID);
        public HeroesConfigDataAccessor? GetHeroConfig(string heroID) => Configs.heroes.GetValueOrDefault(heroID);
        public RoulettesDataAccessor? GetRouleteConfig(string configID) => Configs.roulettes.GetValueOrDefault(configID);

        /// <summary>The offers of the market by name.</summary>
        public OrderedDictionary<string, ShopOfferDataAccessor> GetShopOffers() => Configs.shop;

        public MapConfigDataAccessor? getMapConfigData(string mapId) => Configs.maps.GetValueOrDefault(mapId);
        public ItemDataConfigAccessor? getItemConfigData(string itemID) => Configs.items.GetValueOrDefault(itemID);
        public ContiniousStatUpgradeConfigAccessor[] getStatUpgradeConfigs() => [.. Configs.talents.Values];
        public TemporaryStatUpgradeConfigAccessor[] getTempStatUpgradeConfigs() => [.. Configs.temporary_talents.Values];
        public PerkDataAccessor[] getPerks() => [.. Configs.perks.Values];
        public PerkDataAccessor? getPerk(string perkID) => Configs.perks.GetValueOrDefault(perkID);
        public OrderedDictionary<string, PerkDataAccessor> getPerksDict() => Configs.perks;

        /// <param name="day_num">Counted from 0. If several days of the set have this order, the first one is returned.</param>
        public DayDataConfigAccessor? getDayConfigData(string mapId, string setId, int day_num)
        {
            if (!Configs.sets.TryGetValue(setId, out var set)) return null;
            var dayId = set.days.FirstOrDefault(day => day.Value.order == day_num).Key;
            return dayId is null ? null : Configs.days.GetValueOrDefault(dayId);
        }
    }
}
