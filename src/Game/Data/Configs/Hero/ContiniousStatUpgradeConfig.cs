/*
 * Holds a stat upgrade, its levels and its odds as raw data for
 * ContiniousStatUpgradeConfigAccessor. Levels are keyed by their number written as text.
 */
namespace Fenholt.Data;

public sealed class ContiniousStatUpgradeConfig
{
    [DataObjectField] public string? id;
    [DataObjectField] public int currentLevel;
    [DataObjectField] public OrderedDictionary<string, ContiniousStatUpgradeLevelConfig>? levels;
    [DataObjectField("odds ratio")] public float odds_ratio;
}

public sealed class ContiniousStatUpgradeLevelConfig : UpdatableData
{
    [DataObjectField] public int bonus;
    /// <summary>
    /// The stored key is "require", so the attribute's argument is needed to map this field.
    /// </summary>
    [DataObjectField("require")] public OrderedDictionary<string, string>? requirements;
    [DataObjectField("resources")] public OrderedDictionary<string, ResourceData>? price;
    [DataObjectField] public string? type;
}
