/*
 * Holds a stat upgrade and its levels as plain records. CloudKey marks the mapped fields, and its
 * string argument, as in "odds ratio", gives a key that differs from the field name.
 */
namespace Fenholt.Data;

public sealed class ContiniousStatUpgradeConfig
{
    [CloudKey] public string? id;
    [CloudKey] public int currentLevel;
    [CloudKey] public OrderedDictionary<string, ContiniousStatUpgradeLevelConfig>? levels;
    [CloudKey("odds ratio")] public float odds_ratio;
}

public sealed class ContiniousStatUpgradeLevelConfig : UpdatableData
{
    [CloudKey] public int bonus;
    [CloudKey("require")] public OrderedDictionary<string, string>? requirements;
    [CloudKey("resources")] public OrderedDictionary<string, ResourceData>? price;
    [CloudKey] public string? type;
}
