/*
 * Reads a stat upgrade and its levels. The outer accessor builds one accessor for each level
 * during construction, and each of those builds its price accessors in turn. Callers go through
 * getLevelConfig and must handle a missing level.
 */
namespace Fenholt.Data;

public sealed class ContiniousStatUpgradeConfigAccessor(ContiniousStatUpgradeConfig data, string userID, FirestoreDataPosition dataPos)
    : DataAccessorSimple
{
    public OrderedDictionary<string, ContiniousStatUpgradeLevelConfigAccessor> levels { get; } =
        fillDataAccessorsDict(data.levels, "levels", dataPos, userID,
            (record, user, pos) => new ContiniousStatUpgradeLevelConfigAccessor(record, user, pos));

    public string id => data.id ?? "";
    public int currentLevel => data.currentLevel;
    public float odds_ratio => data.odds_ratio;

    /// <summary>
    /// Level 3 is looked up as "3"; a number that is not in the config, such as one past the last
    /// level, gives null.
    /// </summary>
    public ContiniousStatUpgradeLevelConfigAccessor? getLevelConfig(int num) => levels.GetValueOrDefault($"{num}");
}

/// <summary>
/// Offers only getters, although its base class is the one that editable accessors use.
/// </summary>
public sealed class ContiniousStatUpgradeLevelConfigAccessor(ContiniousStatUpgradeLevelConfig data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<ContiniousStatUpgradeLevelConfig>(data, userID, dataPos)
{
    public OrderedDictionary<string, ResourceDataAccessor> price { get; } =
        fillDataAccessorsDict(data.price, "price", dataPos, userID, (record, user, pos) => new ResourceDataAccessor(record, user, pos));

    public int bonus => _data.bonus;
    /// <summary>
    /// Reading this fills a null field in the record with an empty dictionary, so the getter can
    /// change the record.
    /// </summary>
    public OrderedDictionary<string, string> requirements => _data.requirements ??= [];
    public string type => _data.type ?? "";
}
