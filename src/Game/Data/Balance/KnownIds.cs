namespace Fenholt.Data;

/// <summary>
/// What the balance data says about scenes and assets must agree with them.
/// Each entry makes way for the scene's or the assets' own list once that exists.
/// </summary>
static class KnownIds
{
    /// <summary>Hours of the level's clock.</summary>
    public const int Dawn = 5, Sunset = 17;

    /// <summary>The structures of the level: id on the map, type.</summary>
    public static Dictionary<string, string> Structures { get; } = new()
    {
        ["townhall-1"] = DataStrings.Structures.townHall,
        ["barricade-left-1"] = DataStrings.Structures.barricade,
        ["barricade-right-1"] = DataStrings.Structures.barricade,
        ["barricade-left-2"] = DataStrings.Structures.barricade,
        ["barricade-right-2"] = DataStrings.Structures.barricade,
        ["tower-left-1"] = DataStrings.Structures.tower,
        ["tower-right-1"] = DataStrings.Structures.tower,
        ["tent-left-1"] = DataStrings.Structures.tent,
        ["tent-right-1"] = DataStrings.Structures.tent,
        ["fork-production-1"] = DataStrings.Structures.pitchforkProd,
        ["bow-production-1"] = DataStrings.Structures.archery,
        ["forge-1"] = DataStrings.Structures.forge,
        ["workshop-1"] = DataStrings.Structures.workshop,
        ["unit-return-1"] = DataStrings.Structures.recycler,
    };

    /// <summary>The unit that a pig becomes with a building's product.</summary>
    public static Dictionary<(string Building, string Product), string> Conversions { get; } = new()
    {
        [(DataStrings.Structures.pitchforkProd, "pitchfork")] = DataStrings.Units.villager_worker,
        [(DataStrings.Structures.archery, "bow")] = DataStrings.Units.Archer,
        [(DataStrings.Structures.archery, "crossbow")] = DataStrings.Units.CrossbowMan,
        [(DataStrings.Structures.forge, "shield")] = DataStrings.Units.ShieldBearer,
        [(DataStrings.Structures.workshop, "flamethrower")] = DataStrings.Units.Flamethrower,
    };

    /// <summary>The units with a template; the town hall's turrets shoot as archers.</summary>
    public static string[] Units { get; } =
    [
        DataStrings.Units.woodcutter, DataStrings.Units.villager_worker, DataStrings.Units.Archer, DataStrings.Units.CrossbowMan,
        DataStrings.Units.ShieldBearer, DataStrings.Units.Monk, DataStrings.Units.Flamethrower,
    ];

    public static string[] UnitsForSale { get; } = [.. Units.Except([DataStrings.Units.Monk])];

    /// <summary>The enemies that the level's factory builds.</summary>
    public static string[] Enemies { get; } =
    [
        "zombie", "zombie_fast", "zombie_spider", "bat", "mini_spider", "explode_spider", "spider_mother", "vampire", "juggernaut",
    ];

    public static string[] Talents => DataStrings.Hero.stats;

    public static string[] Perks { get; } =
    [
        "canister", "sharpener", "thick_hide", "field_ration", "herb_pouch", "light_boots", "lucky_tooth", "heavy_grip",
        "old_book", "moon_charm", "iron_lining", "war_banner",
    ];

    public static string[] Qualities { get; } = ["white", "green", "blue", "violet"];

    public static string[] Items { get; } =
    [
        "club-1", "axe-1", "Spear-1", "halberd-1", "helmet-1", "helmet-2", "helmet-3", "bracers-1", "bracers-2", "bracers-3",
        "armor-1", "armor-2", "armor-3", "grenade", "fuel_refill",
    ];
}
