namespace Fenholt.Data;

public sealed partial class UserDataAccessService
{
    /// <summary>Looks balance configs up by id; nothing there gives null.</summary>
    public sealed class ConfigsAcess(UserDataAccessService service)
    {
        ConfigsDataAccessor Configs => service.dataAccessor.configs;

        public StructureConfigDataAccessor? GetStrucutureConfig(string structureId) => Configs.structures.GetValueOrDefault(structureId);

        /// <summary>Damage type to what it does against each armour.</summary>
        public OrderedDictionary<string, AttackModificatorsDataAccessor> GetAttackModificatorsConfig() => Configs.attack_modificators;

        public UnitDataAccessor? GetUnitConfig(string unitID) => Configs.units.GetValueOrDefault(unitID);
        public HeroesConfigDataAccessor? GetHeroConfig(string heroID) => Configs.heroes.GetValueOrDefault(heroID);
        public RoulettesDataAccessor? GetRouleteConfig(string configID) => Configs.roulettes.GetValueOrDefault(configID);

        /// <summary>What the market offers, by the names of the offers.</summary>
        public OrderedDictionary<string, ShopOfferDataAccessor> GetShopOffers() => Configs.shop;

        public MapConfigDataAccessor? getMapConfigData(string mapId) => Configs.maps.GetValueOrDefault(mapId);
        public ItemDataConfigAccessor? getItemConfigData(string itemID) => Configs.items.GetValueOrDefault(itemID);
        public ContiniousStatUpgradeConfigAccessor[] getStatUpgradeConfigs() => [.. Configs.talents.Values];
        public TemporaryStatUpgradeConfigAccessor[] getTempStatUpgradeConfigs() => [.. Configs.temporary_talents.Values];
        public PerkDataAccessor[] getPerks() => [.. Configs.perks.Values];
        public PerkDataAccessor? getPerk(string perkID) => Configs.perks.GetValueOrDefault(perkID);
        public OrderedDictionary<string, PerkDataAccessor> getPerksDict() => Configs.perks;

        /// <param name="day_num">Counted from 0; the set's first day of that order counts.</param>
        public DayDataConfigAccessor? getDayConfigData(string mapId, string setId, int day_num)
        {
            if (!Configs.sets.TryGetValue(setId, out var set)) return null;
            var dayId = set.days.FirstOrDefault(day => day.Value.order == day_num).Key;
            return dayId is null ? null : Configs.days.GetValueOrDefault(dayId);
        }
    }
}
