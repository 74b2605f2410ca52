/*
 * Describes a map by its sets, its structures and the units it starts with, each in a dictionary
 * that may be null. A set's entry here holds only its order and reward.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class MapConfigData
{
    [DataObjectField] public string? id;
    [DataObjectField] public int order;
    [DataObjectField] public OrderedDictionary<string, SetOrderDataConfig>? sets;
    [DataObjectField] public OrderedDictionary<string, StructureStateConfig>? structures;
    /// <summary>
    /// Both attributes must name "user_units", because the field name differs from the stored key.
    /// </summary>
    [JsonPropertyName("user_units"), DataObjectField("user_units")] public OrderedDictionary<string, UnitStateData>? units;
}

public sealed class SetOrderDataConfig
{
    [DataObjectField] public int order;
    [DataObjectField] public OrderedDictionary<string, GameCurrencyData>? reward;
}
