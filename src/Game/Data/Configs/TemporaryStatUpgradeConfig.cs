/*
 * Describes a temporary stat upgrade and its variants, which are held by text key in the quality
 * dictionary.
 */
namespace Fenholt.Data;

public sealed class TemporaryStatUpgradeConfig
{
    [CloudKey] public string? id;
    [CloudKey] public OrderedDictionary<string, TemporaryStatUpgradeQualityConfig>? quality;
}

public sealed class TemporaryStatUpgradeQualityConfig
{
    [CloudKey] public int bonus;
    /// <summary>
    /// The key contains a space, so it can't be taken from the field's name.
    /// </summary>
    [CloudKey("odds ratio")] public float odds_ratio;
    [CloudKey("resources")] public OrderedDictionary<string, ResourceData>? price;
    [CloudKey] public string? type;
}
