namespace Fenholt.Data;

public sealed class ConfigsData
{
    [CloudKey] public OrderedDictionary<string, AttackModificatorsData>? attack_modificators;
    [CloudKey] public OrderedDictionary<string, DayDataConfig>? days;
    [CloudKey] public OrderedDictionary<string, HeroesConfigData>? heroes;
    [CloudKey] public OrderedDictionary<string, ItemDataConfig>? items;
    [CloudKey] public OrderedDictionary<string, MapConfigData>? maps;
    [CloudKey] public OrderedDictionary<string, PerkData>? perks;
    [CloudKey] public OrderedDictionary<string, UserResearcheDataConfig>? researches;
    [CloudKey] public OrderedDictionary<string, RoulettesData>? roulettes;
    [CloudKey] public OrderedDictionary<string, SetConfigData>? sets;
    [CloudKey] public OrderedDictionary<string, StructureConfigData>? structures;
    [CloudKey] public OrderedDictionary<string, UnitDataConfig>? units;
    [CloudKey] public OrderedDictionary<string, ContiniousStatUpgradeConfig>? talents;
    [CloudKey] public OrderedDictionary<string, TemporaryStatUpgradeConfig>? temporary_talents;
}
