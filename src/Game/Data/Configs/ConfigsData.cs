/*
 * Forms the root of the game's configuration, with one dictionary of records per section. A
 * section is null until something fills it. ConfigsDataAccessor repeats these field names as text
 * when it wraps the sections, so a renamed field must be changed there too.
 */
namespace Fenholt.Data;

public sealed class ConfigsData
{
    [DataObjectField] public OrderedDictionary<string, AttackModificatorsData>? attack_modificators;
    [DataObjectField] public OrderedDictionary<string, DayDataConfig>? days;
    [DataObjectField] public OrderedDictionary<string, HeroesConfigData>? heroes;
    [DataObjectField] public OrderedDictionary<string, ItemDataConfig>? items;
    [DataObjectField] public OrderedDictionary<string, MapConfigData>? maps;
    [DataObjectField] public OrderedDictionary<string, PerkData>? perks;
    /// <summary>
    /// ConfigsDataAccessor builds no accessors for this section; its users reach it through the
    /// data property.
    /// </summary>
    [DataObjectField] public OrderedDictionary<string, UserResearcheDataConfig>? researches;
    [DataObjectField] public OrderedDictionary<string, RoulettesData>? roulettes;
    [DataObjectField] public OrderedDictionary<string, SetConfigData>? sets;
    [DataObjectField] public OrderedDictionary<string, ShopOfferData>? shop;
    [DataObjectField] public OrderedDictionary<string, StructureConfigData>? structures;
    [DataObjectField] public OrderedDictionary<string, UnitDataConfig>? units;
    [DataObjectField] public OrderedDictionary<string, ContiniousStatUpgradeConfig>? talents;
    [DataObjectField] public OrderedDictionary<string, TemporaryStatUpgradeConfig>? temporary_talents;
}
