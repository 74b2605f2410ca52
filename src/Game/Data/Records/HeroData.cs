/*
 * Describes a hero as plain fields: items, armor, position, health, level, and the perks and
 * talents applied. Collections and texts may be null, as nothing here gives them a value.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class HeroData : UpdatableData
{
    [CloudKey] public OrderedDictionary<string, ItemInfo>? active_items;
    [CloudKey] public ArmorData? armor;
    /// <summary>
    /// Both attributes name the key coins, so the stored name does not depend on the field's name;
    /// talents_stats_sum does the same with skills.
    /// </summary>
    [JsonPropertyName("coins"), CloudKey("coins")] public GameCurrencyData? price;
    [CloudKey] public string? fraction;
    [CloudKey] public float hp;
    [CloudKey] public string? id;
    [CloudKey] public int level;
    [CloudKey] public float max_hp;
    [CloudKey] public string? race;
    [CloudKey] public float pos_x;
    public OrderedDictionary<string, int>? perks_stats_sum;
    public OrderedDictionary<string, int>? tempTalents_sum;
    [CloudKey] public List<string>? applied_perks_ids;
    [CloudKey] public OrderedDictionary<string, int>? applied_tempTalents_ids;
    [JsonPropertyName("skills"), CloudKey("skills")] public OrderedDictionary<string, int>? talents_stats_sum;
    [CloudKey] public OrderedDictionary<string, int>? stats;
    [CloudKey] public OrderedDictionary<string, int>? hero_talents_upgrades_levels;
    [CloudKey] public string? type;
    [CloudKey] public int xp;
}
