/*
 * Holds the saved state of one building as plain fields, which UserStructureDataAccessor wraps and
 * ProdBuildingData extends.
 */
namespace Fenholt.Data;

public class UserStructureData : UpdatableData
{
    [DataObjectField] public int build_time_remains;
    [DataObjectField] public string? fraction;
    [DataObjectField] public float pos_x;
    [DataObjectField] public string? type;
    [DataObjectField] public int hp;
    [DataObjectField] public string? id;
    [DataObjectField] public int level;
    [DataObjectField] public string? status;
    [DataObjectField] public StructureType building_type;
    /// <summary>
    /// Keyed as level_up_1, level_up_2 and so on.
    /// </summary>
    [DataObjectField] public OrderedDictionary<string, StructureUpgradeDataConfig>? upgrades;
}
