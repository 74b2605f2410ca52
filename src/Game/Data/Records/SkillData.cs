/*
 * Holds one set of whole-number combat values as plain fields, such as damage by type, armor with
 * its bonuses, critical hits and regeneration. A field that nobody sets stays 0.
 */
namespace Fenholt.Data;

public sealed class SkillData : UpdatableData
{
    [CloudKey] public int armor;
    [CloudKey] public int armor_heavy_bonus;
    [CloudKey] public int armor_light_bonus;
    [CloudKey] public int armor_middle_bonus;
    [CloudKey] public int attack_speed;
    [CloudKey] public int choppingDMG;
    [CloudKey] public int crit_chance;
    [CloudKey] public int crit_dmg;
    [CloudKey] public int crushingDMG;
    [CloudKey] public int damage_bonus;
    [CloudKey] public int holyDMG;
    [CloudKey] public int max_hp_bonus;
    [CloudKey] public int naturalDMG;
    [CloudKey] public int piercingDMG;
    [CloudKey] public int regeneration;
    [CloudKey] public int shadowDMG;
    [CloudKey] public int xp_gain_bonus;
}
