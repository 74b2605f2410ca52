/*
 * Holds one building's saved state as plain fields marked with CloudKey.
 */
namespace Fenholt.Data;

public class UserStructureData : UpdatableData
{
    [CloudKey] public int build_time_remains;
    [CloudKey] public string? fraction;
    [CloudKey] public float pos_x;
    [CloudKey] public string? type;
    /// <summary>
    /// KeptHealth rescales this, rounding up, when the maximum for the type and level changes.
    /// </summary>
    [CloudKey] public int hp;
    [CloudKey] public string? id;
    [CloudKey] public int level;
    [CloudKey] public string? status;
    [CloudKey] public StructureType building_type;
    [CloudKey] public OrderedDictionary<string, StructureUpgradeDataConfig>? upgrades;
}
