namespace Fenholt.Scenes;

/// <summary>The perks that a hero can have for the rest of the set. Stats and prices are in the balance tables, under the same ids.</summary>
public static class PerkDesigns
{
    public static List<PerkDataConfig> All =>
    [
        Perk("canister", RarityType.Common, "canister"),
        Perk("sharpener", RarityType.Common, "sharpener"),
        Perk("thick_hide", RarityType.Common, "thick-hide"),
        Perk("field_ration", RarityType.Common, "field-ration"),
        Perk("herb_pouch", RarityType.Uncommon, "herb-pouch"),
        Perk("light_boots", RarityType.Uncommon, "light-boots"),
        Perk("lucky_tooth", RarityType.Uncommon, "lucky-tooth"),
        Perk("heavy_grip", RarityType.Uncommon, "heavy-grip"),
        Perk("old_book", RarityType.Rare, "old-book"),
        Perk("moon_charm", RarityType.Rare, "moon-charm"),
        Perk("iron_lining", RarityType.Rare, "iron-lining"),
        Perk("war_banner", RarityType.Mystic, "war-banner"),
    ];

    static PerkDataConfig Perk(string id, RarityType rarity, string icon) => new()
    {
        perkID = id,
        rarityType = rarity,
        perkName = Phrase.Of($"perk.{id}"),
        perkSprite = $"icons/perks/{icon}",
        perkDescription = Phrase.Of($"perk.{id}.about"),
    };
}
