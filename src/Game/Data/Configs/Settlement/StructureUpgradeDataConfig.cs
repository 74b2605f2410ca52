/*
 * Carries the figures of one structure upgrade, each stored in the cloud document under its
 * field's own name. It does not derive from UpdatableData, so it has no change mark and can't be
 * the record of a DataAccessor<TRecord>.
 */
namespace Fenholt.Data;

public sealed class StructureUpgradeDataConfig
{
    [DataObjectField] public int additional_units;
    [DataObjectField] public int build_time; // milliseconds
    [DataObjectField] public int full_repair_time; // milliseconds
    [DataObjectField] public int cool_down;
    [DataObjectField] public OrderedDictionary<string, GameCurrencyData>? cost;
    [DataObjectField] public int max_hp;
    [DataObjectField] public OrderedDictionary<string, StructureUpgradeRequirementData>? requirements;
    [DataObjectField] public string? status;
    [DataObjectField] public string? type;
    [DataObjectField] public List<CombatParamsData>? attack;
    [DataObjectField] public List<BuildingProductionDataConfig>? production;
}
