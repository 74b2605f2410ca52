namespace Fenholt.Data;

/// <summary>A stat that talents, perks and gear can change. A new one also needs fields in the records, and texts.</summary>
/// <param name="Key">The name in all dictionaries and configs, and in the keys of its texts.</param>
/// <param name="Icon">A picture in content/art/icons.</param>
public sealed record HeroStat(string Key, SkillType Type, string Icon)
{
    /// <summary>In the order in which players see them.</summary>
    public static IReadOnlyList<HeroStat> All { get; } =
    [
        new("damage_bonus", SkillType.DamageBonus, "sword"),
        new("choppingDMG", SkillType.Chopping, "axe"),
        new("piercingDMG", SkillType.Piercing, "spear"),
        new("crushingDMG", SkillType.Crushing, "mace"),
        new("naturalDMG", SkillType.Natural, "thorns"),
        new("holyDMG", SkillType.Holly, "bell"),
        new("shadowDMG", SkillType.Shadow, "shadow"),
        new("armor", SkillType.Armor, "armor"),
        new("armor_light_bonus", SkillType.LightArmor, "vest"),
        new("armor_middle_bonus", SkillType.MiddleArmor, "mail"),
        new("armor_heavy_bonus", SkillType.HeavyArmor, "breastplate"),
        new("attack_speed", SkillType.AttackSpeed, "bolt"),
        new("crit_chance", SkillType.ChanceToCritical, "clover"),
        new("crit_dmg", SkillType.CriticalDamage, "burst"),
        new("max_hp_bonus", SkillType.Health, "heart"),
        new("regeneration", SkillType.Regeneration, "healing"),
        new("xp_gain_bonus", SkillType.Expirience, "star"),
    ];

    public static HeroStat Of(string key) => All.First(stat => stat.Key == key);
}
