namespace Fenholt.Scenes;

/// <summary>What a hero can take along for the rest of the set. Stats and prices stand in the balance tables under the same ids.</summary>
public static class PerkDesigns
{
    public static List<PerkDataConfig> All =>
    [
        Perk("canister", RarityType.Common, "Fire Canteen", "canister", "A splash on the blade, and a torch nearby."),
        Perk("sharpener", RarityType.Common, "Whetstone", "sharpener", "A sharp blade asks fewer questions."),
        Perk("thick_hide", RarityType.Common, "Thick Hide", "thick-hide", "Smells a little. Holds a lot."),
        Perk("field_ration", RarityType.Common, "Field Ration", "field-ration", "Bread, an apple, and the day looks better."),
        Perk("herb_pouch", RarityType.Uncommon, "Herb Pouch", "herb-pouch", "Grandmother swore by it."),
        Perk("light_boots", RarityType.Uncommon, "Light Boots", "light-boots", "Whoever stands well strikes fast."),
        Perk("lucky_tooth", RarityType.Uncommon, "Lucky Tooth", "lucky-tooth", "Nobody asked the former owner."),
        Perk("heavy_grip", RarityType.Uncommon, "Heavy Grip", "heavy-grip", "Once it holds, it holds."),
        Perk("old_book", RarityType.Rare, "Old Book", "old-book", "Someone has been through all this before."),
        Perk("moon_charm", RarityType.Rare, "Moon Charm", "moon-charm", "Half light, half dark, and both help."),
        Perk("iron_lining", RarityType.Rare, "Iron Lining", "iron-lining", "The tailor was a smith once."),
        Perk("war_banner", RarityType.Mystic, "War Banner", "war-banner", "Behind it nobody walks. They run."),
    ];

    static PerkDataConfig Perk(string id, RarityType rarity, string name, string icon, string description) => new()
    {
        perkID = id, rarityType = rarity, perkName = name, perkSprite = $"icons/perks/{icon}", perkDescription = description,
    };
}
