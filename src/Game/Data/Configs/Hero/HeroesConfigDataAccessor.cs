/*
 * Reads a hero's config and its level table. Level accessors are built during construction; the
 * other values come from the record on each read, with null strings given as empty ones.
 */
namespace Fenholt.Data;

public sealed class HeroesConfigDataAccessor(HeroesConfigData data, string userID, FirestoreDataPosition dataPos) : DataAccessorSimple
{
    /// <summary>
    /// The user and position are dropped because a level's accessor only reads its record.
    /// </summary>
    public OrderedDictionary<string, HeroLevelConfigAccessor> levels { get; } =
        fillDataAccessorsDict(data.levels, "levels", dataPos, userID, (record, _, _) => new HeroLevelConfigAccessor(record));

    public string fraction => data.fraction ?? "";
    public int level => data.level;
    public int maxHP => data.maxHP;
    public string race => data.race ?? "";
    public string type => data.type ?? "";
    public int xp => data.xp;
    public int levelsCount => levels.Count;

    /// <summary>
    /// Level 2 is looked up as "2"; a level outside the table gives null, so check before using the
    /// result.
    /// </summary>
    public HeroLevelConfigAccessor? GetLevelConfig(int level) => levels.GetValueOrDefault($"{level}");
}

public sealed class HeroLevelConfigAccessor(HeroLevelConfig data) : DataAccessorSimple
{
    public int max_hp => data.max_hp;
    public int required_xp => data.required_xp;
    public float regeneration => data.regeneration;
}
