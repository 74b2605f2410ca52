/*
 * Describes a hero type through CloudKey fields: starting values, items, perks, skills, stats and
 * a table of levels. Reference fields are nullable, so readers must allow for missing ones.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class HeroesConfigData
{
    [CloudKey] public OrderedDictionary<string, ItemDataConfig>? active_items;
    [CloudKey] public GameCurrencyData? coins;
    [CloudKey] public string? fraction;
    [CloudKey] public int level;
    /// <summary>
    /// The field name differs from the stored "max_hp", so both attributes spell it out.
    /// </summary>
    [JsonPropertyName("max_hp"), CloudKey("max_hp")] public int maxHP;
    [CloudKey] public List<PerkData>? perks;
    [CloudKey] public string? race;
    [CloudKey] public List<SkillData>? skills;
    [CloudKey] public List<StatData>? stats;
    [CloudKey] public OrderedDictionary<string, HeroLevelConfig>? levels;
    [CloudKey] public string? type;
    [CloudKey] public int xp;
}

public sealed class HeroLevelConfig
{
    [CloudKey] public int max_hp;
    [CloudKey] public int required_xp;
    [CloudKey] public float regeneration;
}
