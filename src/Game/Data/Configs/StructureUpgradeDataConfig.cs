/*
 * Holds the cost, requirements, times and combat values of one structure upgrade. The cloud keys
 * come from the field names, so a renamed field no longer matches the key in documents already
 * stored.
 */
namespace Fenholt.Data;

public sealed class StructureUpgradeDataConfig
{
    [CloudKey] public int additional_units;
    [CloudKey] public int build_time; // milliseconds
    [CloudKey] public int full_repair_time; // milliseconds
    [CloudKey] public int cool_down;
    [CloudKey] public OrderedDictionary<string, GameCurrencyData>? cost;
    [CloudKey] public int max_hp;
    [CloudKey] public OrderedDictionary<string, StructureUpgradeRequirementData>? requirements;
    [CloudKey] public string? status;
    [CloudKey] public string? type;
    [CloudKey] public List<CombatParamsData>? attack;
    [CloudKey] public List<BuildingProductionDataConfig>? production;
}
