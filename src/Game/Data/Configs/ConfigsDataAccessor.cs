/*
 * Wraps the sections of a ConfigsData in dictionaries of accessors. All of them are built by the
 * property initializers when the object is created, through fillDataAccessorsDict, which gets the
 * section, its key, the parent position, the user ID and a function that makes one accessor. The
 * properties have no setters, so a section that is replaced in the data later does not get a new
 * dictionary here.
 */
namespace Fenholt.Data;

/// <summary>
/// The user ID and the position are used only in the initializers, so this class keeps no copy of
/// them itself.
/// </summary>
public sealed class ConfigsDataAccessor(ConfigsData data, string userID, FirestoreDataPosition dataPos) : DataAccessorSimple
{
    /// <summary>
    /// The lambda takes three arguments because fillDataAccessorsDict expects that shape. This
    /// accessor needs just the record, so the user and the position are discarded.
    /// </summary>
    public OrderedDictionary<string, AttackModificatorsDataAccessor> attack_modificators { get; } =
        fillDataAccessorsDict(data.attack_modificators, "attack_modificators", dataPos, userID,
            (record, _, _) => new AttackModificatorsDataAccessor(record));

    /// <summary>
    /// The text has to match the section's name in ConfigsData, and the compiler does not check it.
    /// A new section needs its field there and a property like this one.
    /// </summary>
    public OrderedDictionary<string, StructureConfigDataAccessor> structures { get; } =
        fillDataAccessorsDict(data.structures, "structures", dataPos, userID,
            (record, user, pos) => new StructureConfigDataAccessor(record, user, pos));

    public OrderedDictionary<string, UnitDataAccessor> units { get; } =
        fillDataAccessorsDict(data.units, "units", dataPos, userID, (record, user, pos) => new UnitDataAccessor(record, user, pos));

    public OrderedDictionary<string, RoulettesDataAccessor> roulettes { get; } =
        fillDataAccessorsDict(data.roulettes, "roulettes", dataPos, userID,
            (record, user, pos) => new RoulettesDataAccessor(record, user, pos));

    /// <summary>
    /// Create already has the shape of the lambdas used for the other sections, so it is passed
    /// directly.
    /// </summary>
    public OrderedDictionary<string, ItemDataConfigAccessor> items { get; } =
        fillDataAccessorsDict(data.items, "items", dataPos, userID, ItemDataConfigAccessor.Create);

    public OrderedDictionary<string, DayDataConfigAccessor> days { get; } =
        fillDataAccessorsDict(data.days, "days", dataPos, userID, (record, user, pos) => new DayDataConfigAccessor(record, user, pos));

    /// <summary>
    /// Set accessors receive neither user nor position, unlike those of the maps below.
    /// </summary>
    public OrderedDictionary<string, SetConfigDataAccessor> sets { get; } =
        fillDataAccessorsDict(data.sets, "sets", dataPos, userID, (record, _, _) => new SetConfigDataAccessor(record));

    public OrderedDictionary<string, MapConfigDataAccessor> maps { get; } =
        fillDataAccessorsDict(data.maps, "maps", dataPos, userID, (record, user, pos) => new MapConfigDataAccessor(record, user, pos));

    /// <summary>
    /// Separate from temporary_talents: the two sections have different record and accessor types.
    /// </summary>
    public OrderedDictionary<string, ContiniousStatUpgradeConfigAccessor> talents { get; } =
        fillDataAccessorsDict(data.talents, "talents", dataPos, userID,
            (record, user, pos) => new ContiniousStatUpgradeConfigAccessor(record, user, pos));

    public OrderedDictionary<string, PerkDataAccessor> perks { get; } =
        fillDataAccessorsDict(data.perks, "perks", dataPos, userID, (record, user, pos) => new PerkDataAccessor(record, user, pos));

    public OrderedDictionary<string, HeroesConfigDataAccessor> heroes { get; } =
        fillDataAccessorsDict(data.heroes, "heroes", dataPos, userID,
            (record, user, pos) => new HeroesConfigDataAccessor(record, user, pos));

    public OrderedDictionary<string, TemporaryStatUpgradeConfigAccessor> temporary_talents { get; } =
        fillDataAccessorsDict(data.temporary_talents, "temporary_talents", dataPos, userID,
            (record, user, pos) => new TemporaryStatUpgradeConfigAccessor(record, user, pos));

    /// <summary>
    /// Offers are wrapped with the record alone, so their accessors are not told their place in the
    /// document.
    /// </summary>
    public OrderedDictionary<string, ShopOfferDataAccessor> shop { get; } =
        fillDataAccessorsDict(data.shop, "shop", dataPos, userID, (record, _, _) => new ShopOfferDataAccessor(record));

    /// <summary>
    /// Gives access to the raw records, including researches, which has no accessors here. The
    /// initializers above read the constructor parameter of the same name, not this property, so it
    /// does not matter that this one is set last.
    /// </summary>
    public ConfigsData data { get; } = data;
}
