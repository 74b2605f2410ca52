/*
 * Defines the rarities as a fresh list on each read, with each row's names of pictures derived
 * from its quality word.
 */
namespace Fenholt.Scenes;

public static class RarityDesigns
{
    /// <summary>
    /// The chance ranges must meet without gap or overlap: 1-50, 51-80, 81-95 and 96-99 hold 50,
    /// 30, 15 and 4 numbers.
    /// </summary>
    public static List<RarityConfigData> All =>
    [
        Rarity(RarityType.Common, "white", 1, 50, bonus: 10, "#f6e3bd", "#fff3da"),
        Rarity(RarityType.Uncommon, "green", 51, 80, bonus: 15, "#a6d95c", "#e2f0bd"),
        Rarity(RarityType.Rare, "blue", 81, 95, bonus: 25, "#6fc0ff", "#cfe6f6"),
        Rarity(RarityType.Mystic, "violet", 96, 99, bonus: 40, "#cf8dff", "#e9d3f4"),
    ];

    static RarityConfigData Rarity(RarityType type, string quality, int from, int to, int bonus, string light, string card) => new()
    {
        rarityType = type, quality = quality, chance = new(from, to), bonusValue = bonus, particleColor = Color.Hex(light), backgroundColor = Color.Hex(card),
        background = $"interface/rarity/{quality}", damper = $"interface/perk-card/{quality}",
    };
}
