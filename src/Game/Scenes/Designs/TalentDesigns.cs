using Fenholt.Meta.Ability;

namespace Fenholt.Scenes;

/// <summary>What a hero can learn. The ids are those of the balance tables, where the numbers stand.</summary>
public static class TalentDesigns
{
    public static List<AbilityData> All =>
    [
        Talent("damage_bonus", SkillType.DamageBonus, "Strong Arm", "sword", "Harm of every blow"),
        Talent("choppingDMG", SkillType.Chopping, "Woodman's Swing", "axe", "Harm of swords and axes"),
        Talent("piercingDMG", SkillType.Piercing, "Keen Point", "spear", "Harm of spears and arrows"),
        Talent("crushingDMG", SkillType.Crushing, "Bone Breaker", "mace", "Harm of clubs and hammers"),
        Talent("naturalDMG", SkillType.Natural, "Thornblood", "thorns", "Harm of thorns and poison"),
        Talent("holyDMG", SkillType.Holly, "Morning Bell", "bell", "Harm of blessed weapons"),
        Talent("shadowDMG", SkillType.Shadow, "Dark Flame", "shadow", "Harm of cursed weapons"),
        Talent("armor", SkillType.Armor, "Iron Belly", "armor", "Protection of all armour"),
        Talent("armor_light_bonus", SkillType.LightArmor, "Leather Wise", "vest", "Protection of light armour"),
        Talent("armor_middle_bonus", SkillType.MiddleArmor, "Ring by Ring", "mail", "Protection of middle armour"),
        Talent("armor_heavy_bonus", SkillType.HeavyArmor, "Walking Wall", "breastplate", "Protection of heavy armour"),
        Talent("attack_speed", SkillType.AttackSpeed, "Quick Trotter", "bolt", "Speed of the attacks"),
        Talent("crit_chance", SkillType.ChanceToCritical, "Lucky Pig", "clover", "Chance of a critical hit"),
        Talent("crit_dmg", SkillType.CriticalDamage, "Where It Hurts", "burst", "Harm of critical hits"),
        Talent("max_hp_bonus", SkillType.Health, "Big Heart", "heart", "Health of the hero"),
        Talent("regeneration", SkillType.Regeneration, "Thick Skin", "healing", "Speed of the healing"),
        Talent("xp_gain_bonus", SkillType.Expirience, "Old Stories", "star", "Experience from every day"),
    ];

    static AbilityData Talent(string id, SkillType type, string name, string icon, string description) => new()
    {
        skillID = id, skillType = type, name = name, skillSprite = $"icons/{icon}", skillDescription = description, bonusDescription = description,
        particle = Sparks.Burst,
    };
}
