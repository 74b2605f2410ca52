namespace Fenholt.Scenes;

/// <summary>What a hero can learn. The ids are those of the balance tables, where the numbers stand.</summary>
public static class TalentDesigns
{
    public static List<AbilityData> All =>
    [
        Talent("damage_bonus", SkillType.DamageBonus, "sword"),
        Talent("choppingDMG", SkillType.Chopping, "axe"),
        Talent("piercingDMG", SkillType.Piercing, "spear"),
        Talent("crushingDMG", SkillType.Crushing, "mace"),
        Talent("naturalDMG", SkillType.Natural, "thorns"),
        Talent("holyDMG", SkillType.Holly, "bell"),
        Talent("shadowDMG", SkillType.Shadow, "shadow"),
        Talent("armor", SkillType.Armor, "armor"),
        Talent("armor_light_bonus", SkillType.LightArmor, "vest"),
        Talent("armor_middle_bonus", SkillType.MiddleArmor, "mail"),
        Talent("armor_heavy_bonus", SkillType.HeavyArmor, "breastplate"),
        Talent("attack_speed", SkillType.AttackSpeed, "bolt"),
        Talent("crit_chance", SkillType.ChanceToCritical, "clover"),
        Talent("crit_dmg", SkillType.CriticalDamage, "burst"),
        Talent("max_hp_bonus", SkillType.Health, "heart"),
        Talent("regeneration", SkillType.Regeneration, "healing"),
        Talent("xp_gain_bonus", SkillType.Expirience, "star"),
    ];

    static AbilityData Talent(string id, SkillType type, string icon) => new()
    {
        skillID = id, skillType = type, name = Phrase.Of($"talent.{id}"), skillSprite = $"icons/{icon}", skillDescription = Phrase.Of($"stat.{id}"), bonusDescription = Phrase.Of($"stat.{id}"),
        particle = Sparks.Burst,
    };
}
