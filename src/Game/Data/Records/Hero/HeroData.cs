/*
 * Holds a hero's stored state as plain fields, without any logic. HeroDataAccessor fills in
 * missing collections and shares the dictionaries with its stat accessors, so a bonus written
 * there lands in this record.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class HeroData : UpdatableData
{
    [DataObjectField] public OrderedDictionary<string, ItemInfo>? active_items;
    [DataObjectField] public ArmorData? armor;
    /// <summary>
    /// Stored under "coins", the name HeroDataAccessor also uses for the position of the price.
    /// </summary>
    [JsonPropertyName("coins"), DataObjectField("coins")] public GameCurrencyData? price;
    [DataObjectField] public string? fraction;
    [DataObjectField] public float hp;
    [DataObjectField] public string? id;
    [DataObjectField] public int level;
    [DataObjectField] public float max_hp;
    [DataObjectField] public string? race;
    [DataObjectField] public float pos_x;
    /// <summary>
    /// This sum and the next have no field attribute: HeroDataAccessor starts them at 0 and
    /// StatsUpgrades refills them.
    /// </summary>
    public OrderedDictionary<string, int>? perks_stats_sum;
    public OrderedDictionary<string, int>? tempTalents_sum;
    [DataObjectField] public List<string>? applied_perks_ids;
    [DataObjectField] public OrderedDictionary<string, int>? applied_tempTalents_ids;
    [JsonPropertyName("skills"), DataObjectField("skills")] public OrderedDictionary<string, int>? talents_stats_sum;
    [DataObjectField] public OrderedDictionary<string, int>? stats;
    [DataObjectField] public OrderedDictionary<string, int>? hero_talents_upgrades_levels;
    [DataObjectField] public string? type;
    [DataObjectField] public int xp;
}
