namespace Fenholt.Tests;

/// <summary>All ids that the game can create and place. The balance data must contain exactly these.</summary>
static class KnownIds
{
    /// <summary>Hours of the level's clock.</summary>
    public static double Dawn => LevelRulesValues.Dawn.ToHours(ignoreDays: true);
    public static double Sunset => LevelRulesValues.Sunset.ToHours(ignoreDays: true);

    /// <summary>The ids of the level's structures with their types.</summary>
    public static Dictionary<string, string> Structures { get; } = new Town().Buildings
        .Select(static building => building.Require<BuildingInitializer>())
        .ToDictionary(static place => place.structureID, static place => place.structureConfigID);

    /// <summary>The trade that a pig learns with the product of a building.</summary>
    public static Dictionary<(string Building, string Product), string> Conversions { get; } =
        Trades.Learned.ToDictionary(static trade => (trade.Workplace, $"{trade.Tool}".ToLowerInvariant()), static trade => trade.Id);

    /// <summary>The products of buildings that go into the hero's bag.</summary>
    public static HashSet<(string Building, string Product)> Goods { get; } =
        [.. Scenes.Goods.All.Select(static goods => (goods.Workplace, $"{goods.Product}".ToLowerInvariant()))];

    /// <summary>Includes the archer, whose values the turrets of the town hall use.</summary>
    public static string[] Units { get; } = [.. Trades.All.Select(static trade => trade.Id)];

    public static string[] UnitsForSale { get; } = [DataStrings.Units.woodcutter, .. Trades.Learned.Select(static trade => trade.Id)];

    public static string[] Enemies { get; } = [.. Templates.Enemies.Keys];

    public static string[] Talents { get; } = [.. TalentDesigns.All.Select(static talent => talent.skillID)];
    public static string[] Perks { get; } = [.. PerkDesigns.All.Select(static perk => perk.perkID!)];
    public static string[] Qualities { get; } = [.. RarityDesigns.All.Select(static rarity => rarity.quality)];

    public static string[] Items { get; } = [.. InventoryItems.All.Select(static item => item.itemID)];
}
