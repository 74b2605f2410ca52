/*
 * Lists which changes to the hero's figure belong to each slot and item. Every row names a slot,
 * an item or degree of damage, and a string of changes, and the helpers Instead and Legs spell out
 * the longer strings.
 */
namespace Fenholt.Scenes;

/// <summary>All looks of the hero's figure: his gear, named after the items, and his wounds.</summary>
static class HeroLooks
{
    const string Gear = "figures/hero-gear";

    /// <summary>
    /// Pants uses the same item names as Armor, so the legs can follow the armour worn; a new
    /// armour needs a row in both. On ArmorDamage the three degrees of damage look alike, while on
    /// Head "Torn" adds a wound to the crack.
    /// </summary>
    public static readonly RigLooks All = new()
    {
        { "Weapon", "None", "-tool" }, { "Weapon", "knight_sword", "" },
        { "Weapon", "club-1", Instead("tool", "club") }, { "Weapon", "axe-1", Instead("tool", "axe") },
        { "Weapon", "Spear-1", Instead("tool", "spear") }, { "Weapon", "halberd-1", Instead("tool", "halberd") },

        { "HeadGear", "None", Instead("headgear", "bare") }, { "HeadGear", "leather_cap", Instead("headgear", "leather") },
        { "HeadGear", "iron_helmet", Instead("headgear", "iron") }, { "HeadGear", "knight_helmet", "" },

        { "Armor", "None", Instead("clothes", "bare") }, { "Armor", "leather_vest", Instead("clothes", "leather") },
        { "Armor", "chain_mail", Instead("clothes", "mail") }, { "Armor", "knight_armour", "" },

        { "Pants", "None", "" },
        { "Pants", "leather_vest", Legs("boot") },
        { "Pants", "chain_mail", Legs("greave") },
        { "Pants", "knight_armour", Legs("knight") },

        { "L_Arm", "None", Instead("sleeve-front", "bare") }, { "L_Arm", "leather_bracers", Instead("sleeve-front", "leather") },
        { "L_Arm", "iron_bracers", Instead("sleeve-front", "iron") }, { "L_Arm", "knight_bracers", "" },
        { "R_Arm", "None", Instead("sleeve-back", "bare") }, { "R_Arm", "leather_bracers", Instead("sleeve-back", "leather") },
        { "R_Arm", "iron_bracers", Instead("sleeve-back", "iron") }, { "R_Arm", "knight_bracers", "" },

        { "ArmorDamage", "Whole", "" }, { "ArmorDamage", "Scratched", "wound-1" },
        { "ArmorDamage", "Dented", "wound-1" }, { "ArmorDamage", "Torn", "wound-1" },
        { "Head", "Whole", "" }, { "Head", "Scratched", "" }, { "Head", "Dented", "crack" }, { "Head", "Torn", "crack wound-2" },
    };

    /// <summary>
    /// Instead("tool", "club") gives "tool=figures/hero-gear/tool-club", so a picture must be named
    /// after its part and look.
    /// </summary>
    static string Instead(string part, string look) => $"{part}={Gear}/{part}-{look}";
    /// <summary>
    /// Changes both legs together, with a space between the two changes.
    /// </summary>
    static string Legs(string look) => $"{Instead("leg-front", look)} {Instead("leg-back", look)}";
}
