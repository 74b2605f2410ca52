using Fenholt.Data;

namespace Fenholt.Meta;

/// <summary>A perk as its designer made it; the balance configs give the numbers.</summary>
public sealed class PerkDataConfig
{
    public string? perkID;
    public string? quality;

    /// <summary>The stats in the order in which a card lists them.</summary>
    public readonly OrderedDictionary<string, float> PerkDataStats = new(
        from stat in new[]
        {
            "odds_ratio", "damage_bonus", "choppingDMG", "piercingDMG", "crushingDMG", "naturalDMG", "holyDMG", "shadowDMG",
            "armor", "armor_light_bonus", "armor_middle_bonus", "armor_heavy_bonus", "attack_speed", "crit_chance", "crit_dmg",
            "max_hp_bonus", "regeneration", "xp_gain_bonus",
        }
        select KeyValuePair.Create(stat, 0f));

    public OrderedDictionary<string, ResourceDataAccessor> Cost { get; private set; } = [];

    public void SetPerkStats(PerkDataAccessor accessor)
    {
        PerkDataStats["odds_ratio"] = accessor.odds_ratio;
        foreach (var (stat, bonus) in accessor.Stats) PerkDataStats[stat] = bonus;
        Cost = new(accessor.cost);
        quality = accessor.quality;
    }
}
