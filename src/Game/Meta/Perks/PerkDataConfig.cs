namespace Fenholt.Meta;

/// <summary>The texts and pictures of a perk. Its values come from the balance table.</summary>
public sealed class PerkDataConfig
{
    public Phrase perkName = Phrase.Empty;
    public string? perkID;
    public string perkSprite = "";
    public Phrase perkDescription = Phrase.Empty;
    public RarityType rarityType;
    public string? quality;
    public Vector2 perkSize = new(150);

    /// <summary>The stats in the order of the card. Stats without a name are not shown.</summary>
    public readonly OrderedDictionary<string, float> PerkDataStats = [];
    public readonly OrderedDictionary<string, Phrase> PerkDataStatsNames = [];

    public PerkDataConfig()
    {
        PerkDataStats["odds_ratio"] = 0;
        foreach (var stat in HeroStat.All) (PerkDataStats[stat.Key], PerkDataStatsNames[stat.Key]) = (0, Phrase.Of($"stat.{stat.Key}"));
    }

    public OrderedDictionary<string, ResourceDataAccessor> Cost { get; private set; } = [];

    /// <summary>The stats that the perk changes, with the names that the player sees.</summary>
    public IEnumerable<(string Stat, Phrase Name, float Bonus)> ShownStats =>
        from stat in PerkDataStats
        where stat.Value != 0 && PerkDataStatsNames.ContainsKey(stat.Key)
        select (stat.Key, PerkDataStatsNames[stat.Key], stat.Value);

    public void SetPerkStats(PerkDataAccessor accessor)
    {
        PerkDataStats.FillFromObject(accessor);
        Cost = new(accessor.cost);
        quality = accessor.quality;
    }

    /// <summary>The price in coins, or 0 if it has none.</summary>
    public int GetCost() => Cost.GetValueOrDefault(DataStrings.Resources.coins)?.resource_count ?? 0;

    public UIRect CreateImage(string sprite, string name, Vector2 size, SceneObject parent) => IconElement.Create(sprite, name, size, parent);
    public UIRect CreateSkillImage(SceneObject parent) => CreateImage(perkSprite, perkID ?? "", perkSize, parent);
    public UIRect CreateBackgroundImage(string sprite, SceneObject parent) => CreateImage(sprite, "bg", perkSize, parent);
}
