/*
 * Holds a structure's base values and its upgrades as raw data. StructureConfigDataAccessor
 * exposes some of these fields; the others have to be read from the record.
 */
namespace Fenholt.Data;

public sealed class StructureConfigData
{
    [DataObjectField] public int build_time; // milliseconds
    [DataObjectField] public int build_time_remains;
    [DataObjectField] public int condition_change_chance;
    [DataObjectField] public int cool_down;
    [DataObjectField] public int count;
    [DataObjectField] public int crit_chance;
    [DataObjectField] public int dmg;
    [DataObjectField] public string? dmg_type;
    [DataObjectField] public string? fraction;
    [DataObjectField] public int hp;
    [DataObjectField] public string? id;
    [DataObjectField] public int level;
    [DataObjectField] public int max_hp;
    [DataObjectField] public List<PerkData>? perks;
    [DataObjectField] public int radius;
    [DataObjectField] public string? type;
    /// <summary>
    /// Keys have the form "level_up_2", which the accessor builds from the level number.
    /// </summary>
    [DataObjectField] public OrderedDictionary<string, StructureUpgradeDataConfig>? upgrades;
}
