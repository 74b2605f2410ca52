/*
 * Holds a roulette's prices for the first roll and for a reroll. Each price names a resource, an
 * amount and an increase in percent.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class RoulettesData : UpdatableData
{
    [JsonPropertyName("reroll_price"), DataObjectField("reroll_price")] public RouleteRollData? rerollPrice;
    [JsonPropertyName("roll_price"), DataObjectField("roll_price")] public RouleteRollData? rollPrice;
}

public sealed class RouleteRollData : UpdatableData
{
    /// <summary>
    /// Stored as "value", and the resource name below as "type"; the attributes bridge the
    /// differing names.
    /// </summary>
    [JsonPropertyName("value"), DataObjectField("value")] public int resource_count;
    [JsonPropertyName("type"), DataObjectField("type")] public string? resource_name;
    [DataObjectField] public int increase_percent;
}
