/*
 * Lists the kinds of talent; AbilityData passes the member's name as text to its icon.
 */
namespace Fenholt.Meta;

public enum SkillType
{
    DamageBonus, CriticalDamage, ChanceToCritical, AttackSpeed, Expirience,
    Natural, Chopping, Piercing, Crushing, Shadow, Holly,
    Health, Regeneration,
    Armor, LightArmor, MiddleArmor, HeavyArmor,
}
