namespace Fenholt.Scenes;

/// <summary>What a hero can learn. The ids are those of the balance tables, where the numbers stand.</summary>
public static class TalentDesigns
{
    public static List<AbilityData> All =>
    [
        Talent("damage_bonus", SkillType.DamageBonus, "Strong Arm", "sword", "All damage"),
        Talent("choppingDMG", SkillType.Chopping, "Woodman's Swing", "axe", "Chopping damage"),
        Talent("piercingDMG", SkillType.Piercing, "Keen Point", "spear", "Piercing damage"),
        Talent("crushingDMG", SkillType.Crushing, "Bone Breaker", "mace", "Crushing damage"),
        Talent("naturalDMG", SkillType.Natural, "Thornblood", "thorns", "Natural damage"),
        Talent("holyDMG", SkillType.Holly, "Morning Bell", "bell", "Holy damage"),
        Talent("shadowDMG", SkillType.Shadow, "Dark Flame", "shadow", "Shadow damage"),
        Talent("armor", SkillType.Armor, "Iron Belly", "armor", "All armour"),
        Talent("armor_light_bonus", SkillType.LightArmor, "Leather Wise", "vest", "Light armour"),
        Talent("armor_middle_bonus", SkillType.MiddleArmor, "Ring by Ring", "mail", "Middle armour"),
        Talent("armor_heavy_bonus", SkillType.HeavyArmor, "Walking Wall", "breastplate", "Heavy armour"),
        Talent("attack_speed", SkillType.AttackSpeed, "Quick Trotter", "bolt", "Attack speed"),
        Talent("crit_chance", SkillType.ChanceToCritical, "Lucky Pig", "clover", "Critical chance"),
        Talent("crit_dmg", SkillType.CriticalDamage, "Where It Hurts", "burst", "Critical damage"),
        Talent("max_hp_bonus", SkillType.Health, "Big Heart", "heart", "Health"),
        Talent("regeneration", SkillType.Regeneration, "Thick Skin", "healing", "Healing"),
        Talent("xp_gain_bonus", SkillType.Expirience, "Old Stories", "star", "Experience"),
    ];

    static AbilityData Talent(string id, SkillType type, string name, string icon, string description) => new()
    {
        skillID = id, skillType = type, name = name, skillSprite = $"icons/{icon}", skillDescription = description, bonusDescription = description,
        particle = Sparks.Burst,
    };
}
