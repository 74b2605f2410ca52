/*
 * Holds a perk as configured: a bonus for each stat it may raise, next to its odds, quality and
 * cost. PerkDataAccessor reads it, and StatsUpgrades adds its bonuses to a hero's sums.
 */
namespace Fenholt.Data;

public sealed class PerkData : UpdatableData
{
    [DataObjectField] public float damage_bonus;
    [DataObjectField] public float crushingDMG;
    [DataObjectField] public float choppingDMG;
    [DataObjectField] public float piercingDMG;
    [DataObjectField] public float naturalDMG;
    [DataObjectField] public float holyDMG;
    [DataObjectField] public float shadowDMG;
    [DataObjectField] public float armor;
    [DataObjectField] public float armor_light_bonus;
    [DataObjectField] public float armor_middle_bonus;
    [DataObjectField] public float armor_heavy_bonus;
    [DataObjectField] public float attack_speed;
    [DataObjectField] public float crit_chance;
    /// <summary>
    /// Named like the stat's key, not like the crit_damage property of HeroStatsDataAccessor.
    /// </summary>
    [DataObjectField] public float crit_dmg;
    [DataObjectField] public float max_hp_bonus;
    [DataObjectField] public float regeneration;
    [DataObjectField] public float xp_gain_bonus;
    /// <summary>
    /// The stored name has a space, so it must be given explicitly.
    /// </summary>
    [DataObjectField("odds ratio")] public float odds_ratio;
    [DataObjectField] public string? id;
    [DataObjectField] public string? quality;
    [DataObjectField] public OrderedDictionary<string, ResourceData>? cost;
}
