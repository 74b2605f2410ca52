/*
 * Stores a hero's stat bonuses as whole numbers, each 0 until set, with no logic of its own.
 * SkillDataAccessor hands these members to its setter by reference, so they must stay fields: a
 * property cannot be passed as ref.
 */
namespace Fenholt.Data;

public sealed class SkillData : UpdatableData
{
    [DataObjectField] public int armor;
    [DataObjectField] public int armor_heavy_bonus;
    [DataObjectField] public int armor_light_bonus;
    [DataObjectField] public int armor_middle_bonus;
    [DataObjectField] public int attack_speed;
    [DataObjectField] public int choppingDMG;
    [DataObjectField] public int crit_chance;
    [DataObjectField] public int crit_dmg;
    [DataObjectField] public int crushingDMG;
    [DataObjectField] public int damage_bonus;
    [DataObjectField] public int holyDMG;
    [DataObjectField] public int max_hp_bonus;
    [DataObjectField] public int naturalDMG;
    [DataObjectField] public int piercingDMG;
    [DataObjectField] public int regeneration;
    [DataObjectField] public int shadowDMG;
    [DataObjectField] public int xp_gain_bonus;
}
