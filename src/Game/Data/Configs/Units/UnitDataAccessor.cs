/*
 * Wraps a unit's configuration and builds the accessors for its armor, combat figures and costs
 * once, at construction. The unit's own values can only be read, while armor and combat figures
 * can also be set through their accessors.
 */
namespace Fenholt.Data;

public sealed class UnitDataAccessor(UnitDataConfig data, string userID, FirestoreDataPosition dataPos) : DataAccessorSimple
{
    /// <summary>
    /// Without armor in the data, an empty record stands in, so type reads as "" and value as 0.
    /// </summary>
    public ArmorDataAccessor armor { get; } = new(data.armor ?? new(), userID, Inside(dataPos, "armor"));

    public CombatParamsDataAccessor combat_params { get; } = new(data.combat_params ?? new(), userID, Inside(dataPos, "combat_params"));

    public List<GameCurrencyDataAccessor> cost { get; } =
        fillDataAccessorsList(data.cost, "cost", dataPos, userID, (record, user, pos) => new GameCurrencyDataAccessor(record, user, pos));

    public int count => data.count;
    public string fraction => data.fraction ?? "";
    public int level => data.level;
    public int max_hp => data.max_hp;
    public string race => data.race ?? "";
    public int speed => data.speed;
    public string type => data.type ?? "";
    public int xp => data.xp;
}
