namespace Fenholt.Tests;

/// <summary>What the game can make and place; the balance data must know all of it, and nothing else.</summary>
static class KnownIds
{
    /// <summary>Hours of the level's clock.</summary>
    public static double Dawn => LevelRulesValues.Dawn.ToHours(ignoreDays: true);
    public static double Sunset => LevelRulesValues.Sunset.ToHours(ignoreDays: true);

    /// <summary>The structures of the level: id on the map, type.</summary>
    public static Dictionary<string, string> Structures { get; } = new Town().Buildings
        .Select(static building => building.Require<BuildingInitializer>())
        .ToDictionary(static place => place.structureID, static place => place.structureConfigID);

    /// <summary>The unit that a pig becomes with a building's product.</summary>
    public static Dictionary<(string Building, string Product), string> Conversions { get; } =
        Trades.Learned.ToDictionary(static trade => (trade.Workplace, $"{trade.Tool}".ToLowerInvariant()), static trade => trade.Id);

    /// <summary>What a building makes for the hero's bag.</summary>
    public static HashSet<(string Building, string Product)> Goods { get; } =
        [.. Scenes.Goods.All.Select(static goods => (goods.Workplace, $"{goods.Product}".ToLowerInvariant()))];

    /// <summary>The town hall's turrets shoot as archers.</summary>
    public static string[] Units { get; } = [.. Trades.All.Select(static trade => trade.Id)];

    public static string[] UnitsForSale { get; } = [DataStrings.Units.woodcutter, .. Trades.Learned.Select(static trade => trade.Id)];

    public static string[] Enemies { get; } = [.. Templates.Enemies.Keys];

    public static string[] Talents { get; } = [.. TalentDesigns.All.Select(static talent => talent.skillID)];
    public static string[] Perks { get; } = [.. PerkDesigns.All.Select(static perk => perk.perkID!)];
    public static string[] Qualities { get; } = [.. RarityDesigns.All.Select(static rarity => rarity.quality)];

    public static string[] Items { get; } = [.. InventoryItems.All.Select(static item => item.itemID)];
}
