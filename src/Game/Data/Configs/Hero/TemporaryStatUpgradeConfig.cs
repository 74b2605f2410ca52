/*
 * Holds a temporary stat upgrade and its variants by quality, each with its own bonus, odds and
 * price. The attributes give the stored keys "odds ratio" and "resources".
 */
namespace Fenholt.Data;

public sealed class TemporaryStatUpgradeConfig
{
    [DataObjectField] public string? id;
    [DataObjectField] public OrderedDictionary<string, TemporaryStatUpgradeQualityConfig>? quality;
}

public sealed class TemporaryStatUpgradeQualityConfig
{
    [DataObjectField] public int bonus;
    [DataObjectField("odds ratio")] public float odds_ratio;
    [DataObjectField("resources")] public OrderedDictionary<string, ResourceData>? price;
    [DataObjectField] public string? type;
}
