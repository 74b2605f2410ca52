/*
 * Describes a hero type: its starting level, health, currency, items, perks, skills and stats, and
 * a table of levels. HeroesConfigDataAccessor exposes part of it and finds an entry of the table
 * by the level number as text.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class HeroesConfigData
{
    [DataObjectField] public OrderedDictionary<string, ItemDataConfig>? active_items;
    [DataObjectField] public GameCurrencyData? coins;
    [DataObjectField] public string? fraction;
    [DataObjectField] public int level;
    /// <summary>
    /// Stored as "max_hp", so both attributes carry that name.
    /// </summary>
    [JsonPropertyName("max_hp"), DataObjectField("max_hp")] public int maxHP;
    [DataObjectField] public List<PerkData>? perks;
    [DataObjectField] public string? race;
    [DataObjectField] public List<SkillData>? skills;
    [DataObjectField] public List<StatData>? stats;
    [DataObjectField] public OrderedDictionary<string, HeroLevelConfig>? levels;
    [DataObjectField] public string? type;
    [DataObjectField] public int xp;
}

/// <summary>
/// One row of the level table, with its own max_hp beside the hero's top-level one.
/// </summary>
public sealed class HeroLevelConfig
{
    [DataObjectField] public int max_hp;
    [DataObjectField] public int required_xp;
    [DataObjectField] public float regeneration;
}
