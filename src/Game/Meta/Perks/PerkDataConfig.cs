namespace Fenholt.Meta;

/// <summary>A perk as its designer made it; the balance configs give the numbers.</summary>
public sealed class PerkDataConfig
{
    public string perkName = "";
    public string? perkID;
    public string perkSprite = "";
    public string perkDescription = "";
    public RarityType rarityType;
    public string? quality;
    public Vector2 perkSize = new(150);

    /// <summary>The stats in the order in which a card lists them. What has no name is not shown.</summary>
    public readonly OrderedDictionary<string, float> PerkDataStats = [];
    public readonly OrderedDictionary<string, string> PerkDataStatsNames = [];

    public PerkDataConfig()
    {
        PerkDataStats["odds_ratio"] = 0;
        foreach (var (stat, name) in s_names) (PerkDataStats[stat], PerkDataStatsNames[stat]) = (0, name);
    }

    static readonly (string Stat, string Name)[] s_names =
    [
        ("damage_bonus", "Damage bonus"), ("choppingDMG", "Chop. damage"), ("piercingDMG", "Pier. damage"), ("crushingDMG", "Crush. damage"),
        ("naturalDMG", "Nat. damage"), ("holyDMG", "Holy damage"), ("shadowDMG", "Shadow damage"),
        ("armor", "Armor"), ("armor_light_bonus", "Light armor"), ("armor_middle_bonus", "Middle armor"), ("armor_heavy_bonus", "Heavy armor"),
        ("attack_speed", "Attack speed"), ("crit_chance", "Crit. chance"), ("crit_dmg", "Crit. damage"),
        ("max_hp_bonus", "Max health"), ("regeneration", "Regen."), ("xp_gain_bonus", "Exp. bonus"),
    ];

    public OrderedDictionary<string, ResourceDataAccessor> Cost { get; private set; } = [];

    /// <summary>The stats that the perk changes, by the names that the player sees.</summary>
    public IEnumerable<(string Stat, string Name, float Bonus)> ShownStats =>
        from stat in PerkDataStats
        where stat.Value != 0 && PerkDataStatsNames.ContainsKey(stat.Key)
        select (stat.Key, PerkDataStatsNames[stat.Key], stat.Value);

    public void SetPerkStats(PerkDataAccessor accessor)
    {
        PerkDataStats["odds_ratio"] = accessor.odds_ratio;
        foreach (var (stat, bonus) in accessor.Stats) PerkDataStats[stat] = bonus;
        Cost = new(accessor.cost);
        quality = accessor.quality;
    }

    /// <summary>In coins; what has no price is a gift.</summary>
    public int GetCost() => Cost.GetValueOrDefault(DataStrings.Resources.coins)?.resource_count ?? 0;

    public UIRect CreateImage(string sprite, string name, Vector2 size, SceneObject parent) => IconElement.Create(sprite, name, size, parent);
    public UIRect CreateSkillImage(SceneObject parent) => CreateImage(perkSprite, perkName, perkSize, parent);
    public UIRect CreateBackgroundImage(string sprite, SceneObject parent) => CreateImage(sprite, "bg", perkSize, parent);
}
