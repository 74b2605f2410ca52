/*
 * Describes one perk: its stat values, id, quality and a cost made up of ResourceData entries. The
 * stat fields bear the same names as the keys used by HeroStatsDataAccessor, crit_dmg included,
 * but hold floats.
 */
namespace Fenholt.Data;

public sealed class PerkData : UpdatableData
{
    [CloudKey] public float damage_bonus;
    [CloudKey] public float crushingDMG;
    [CloudKey] public float choppingDMG;
    [CloudKey] public float piercingDMG;
    [CloudKey] public float naturalDMG;
    [CloudKey] public float holyDMG;
    [CloudKey] public float shadowDMG;
    [CloudKey] public float armor;
    [CloudKey] public float armor_light_bonus;
    [CloudKey] public float armor_middle_bonus;
    [CloudKey] public float armor_heavy_bonus;
    [CloudKey] public float attack_speed;
    [CloudKey] public float crit_chance;
    [CloudKey] public float crit_dmg;
    [CloudKey] public float max_hp_bonus;
    [CloudKey] public float regeneration;
    [CloudKey] public float xp_gain_bonus;
    /// <summary>
    /// The stored key contains a space, which no C# name can, so it has to be spelled out.
    /// </summary>
    [CloudKey("odds ratio")] public float odds_ratio;
    [CloudKey] public string? id;
    [CloudKey] public string? quality;
    [CloudKey] public OrderedDictionary<string, ResourceData>? cost;
}
