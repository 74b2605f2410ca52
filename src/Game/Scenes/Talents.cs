using Fenholt.Meta;

namespace Fenholt.Scenes;

/// <summary>What a hero can be better at; the balance table says by how much.</summary>
static class Talents
{
    static readonly string[] s_ids =
    [
        "damage_bonus", "choppingDMG", "piercingDMG", "crushingDMG", "naturalDMG", "holyDMG", "shadowDMG",
        "armor", "armor_light_bonus", "armor_middle_bonus", "armor_heavy_bonus",
        "attack_speed", "crit_chance", "crit_dmg", "max_hp_bonus", "regeneration", "xp_gain_bonus",
    ];

    public static List<AbilityData> Build() => [.. s_ids.Select(static id => new AbilityData { skillID = id })];
}
