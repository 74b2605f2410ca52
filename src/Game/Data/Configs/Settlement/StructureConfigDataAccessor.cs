/*
 * Reads a structure's config and wraps its upgrades in accessors during construction.
 */
namespace Fenholt.Data;

public sealed class StructureConfigDataAccessor(StructureConfigData data, string userID, FirestoreDataPosition dataPos) : DataAccessorSimple
{
    public OrderedDictionary<string, StructureLevelDataConfAccessor> upgrades { get; } =
        fillDataAccessorsDict(data.upgrades, "upgrades", dataPos, userID,
            (record, user, pos) => new StructureLevelDataConfAccessor(record, user, pos));

    /// <summary>
    /// Converted to seconds, while build_time_remains and cool_down are passed on as stored, so do
    /// not mix them without checking units.
    /// </summary>
    public float build_time => Milliseconds.ToSeconds(data.build_time);
    public int build_time_remains => data.build_time_remains;
    public int condition_change_chance => data.condition_change_chance;
    public int cool_down => data.cool_down;
    public string id => data.id ?? "";
    public int max_hp => data.max_hp;

    /// <summary>
    /// Level 2 is looked up as "level_up_2"; a level without an entry, such as one past the last
    /// upgrade, gives null.
    /// </summary>
    public StructureLevelDataConfAccessor? getLevelDataOfStructure(int level) => upgrades.GetValueOrDefault($"level_up_{level}");
}
