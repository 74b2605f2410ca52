/*
 * Carries the figures of a structure, with its upgrades as nested records in an ordered
 * dictionary. The field names are the cloud keys, so renaming a field changes its key. Texts,
 * lists and the dictionary can be null.
 */
namespace Fenholt.Data;

public sealed class StructureConfigData
{
    [CloudKey] public int build_time; // milliseconds
    [CloudKey] public int build_time_remains;
    [CloudKey] public int condition_change_chance;
    [CloudKey] public int cool_down;
    [CloudKey] public int count;
    [CloudKey] public int crit_chance;
    [CloudKey] public int dmg;
    [CloudKey] public string? dmg_type;
    [CloudKey] public string? fraction;
    [CloudKey] public int hp;
    [CloudKey] public string? id;
    [CloudKey] public int level;
    [CloudKey] public int max_hp;
    [CloudKey] public List<PerkData>? perks;
    [CloudKey] public int radius;
    [CloudKey] public string? type;
    [CloudKey] public OrderedDictionary<string, StructureUpgradeDataConfig>? upgrades;
}
