namespace Fenholt.Meta;

/// <summary>An entry of a weighted draw, with the first and the last of its numbers.</summary>
public sealed class DropChance
{
    public readonly Vector2 chanceRatio;
    public readonly PerkDataConfig? perkDataConfig;
    public readonly AbilityData? abilityData;
    public readonly RarityConfigData? rarityConfig;

    public DropChance(PerkDataConfig perk, float lowest, float highest) => (perkDataConfig, chanceRatio) = (perk, new(lowest, highest));
    public DropChance(AbilityData talent, float lowest, float highest) => (abilityData, chanceRatio) = (talent, new(lowest, highest));
    public DropChance(RarityConfigData rarity, float lowest, float highest) => (rarityConfig, chanceRatio) = (rarity, new(lowest, highest));

    public bool Covers(int number) => chanceRatio.X <= number && number <= chanceRatio.Y;

    /// <summary>Gives each entry as many consecutive numbers as its weight in percent.</summary>
    public static List<DropChance> Table<T>(IEnumerable<T> things, Func<T, float> weight, Func<T, float, float, DropChance> chance, out int total)
    {
        var (table, sum) = (new List<DropChance>(), 0f);
        foreach (var thing in things)
        {
            var highest = sum + 100 * weight(thing);
            table.Add(chance(thing, sum + 1, highest));
            sum = highest;
        }
        total = (int)sum;
        return table;
    }
}
