namespace Fenholt.Meta;

public static class RarityLookup
{
    /// <returns>Null for a name that the balance table does not use.</returns>
    public static RarityConfigData? OfQuality(this IReadOnlyList<RarityConfigData> rarities, string? quality)
    {
        RarityType? type = quality switch
        {
            "white" => RarityType.Common,
            "green" => RarityType.Uncommon,
            "blue" => RarityType.Rare,
            "violet" => RarityType.Mystic,
            _ => null,
        };
        return rarities.FirstOrDefault(rarity => rarity.rarityType == type);
    }
}
