/*
 * Reads one upgrade level of a structure. Costs and requirements become dictionaries of accessors,
 * attacks and production become lists, and all four are built during construction. Times are given
 * in seconds, and the other scalars come straight from the record.
 */
namespace Fenholt.Data;

public sealed class StructureLevelDataConfAccessor(StructureUpgradeDataConfig data, string userID, FirestoreDataPosition dataPos)
    : DataAccessorSimple
{
    public OrderedDictionary<string, GameCurrencyDataAccessor> cost { get; } =
        fillDataAccessorsDict(data.cost, "cost", dataPos, userID, (record, user, pos) => new GameCurrencyDataAccessor(record, user, pos));

    public OrderedDictionary<string, StructUpgrdeReqirmntDataAccessr> requirements { get; } =
        fillDataAccessorsDict(data.requirements, "requirements", dataPos, userID,
            (record, user, pos) => new StructUpgrdeReqirmntDataAccessr(record, user, pos));

    /// <summary>
    /// Order matters, because GetAttackParams uses the first entry alone.
    /// </summary>
    public List<CombatParamsDataAccessor> attack { get; } =
        fillDataAccessorsList(data.attack, "attack", dataPos, userID,
            (record, user, pos) => new CombatParamsDataAccessor(record, user, pos));

    /// <summary>
    /// The production accessor takes only the record, so the user and position are dropped.
    /// </summary>
    public List<BuildingProdDataConfigAccessor> production { get; } =
        fillDataAccessorsList(data.production, "production", dataPos, userID, (record, _, _) => new BuildingProdDataConfigAccessor(record));

    public int additional_units => data.additional_units;
    public float build_time => Milliseconds.ToSeconds(data.build_time);
    public float full_repair_time => Milliseconds.ToSeconds(data.full_repair_time);
    public int cool_down => data.cool_down;
    public int max_hp => data.max_hp;
    public string status => data.status ?? "";
    public string type => data.type ?? "";

    /// <summary>
    /// Returns the first attack. A level without attacks logs an error and gives null, so check
    /// attack.Count first for structures that do not fight.
    /// </summary>
    public CombatParamsDataAccessor? GetAttackParams()
    {
        if (attack.Count > 0) return attack[0];
        Log.Error("Function get attack params - attack with index == null");
        return null;
    }
}
