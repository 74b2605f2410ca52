/*
 * Describes a map by its sets, structures and starting units, with only the order and reward kept
 * for each set.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class MapConfigData
{
    [CloudKey] public string? id;
    [CloudKey] public int order;
    [CloudKey] public OrderedDictionary<string, SetOrderDataConfig>? sets;
    [CloudKey] public OrderedDictionary<string, StructureStateConfig>? structures;
    /// <summary>
    /// Stored as "user_units", so both attributes must keep that name.
    /// </summary>
    [JsonPropertyName("user_units"), CloudKey("user_units")] public OrderedDictionary<string, UnitStateData>? units;
}

public sealed class SetOrderDataConfig
{
    [CloudKey] public int order;
    [CloudKey] public OrderedDictionary<string, GameCurrencyData>? reward;
}
