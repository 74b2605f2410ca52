/*
 * Holds a roulette's roll and reroll prices, each an amount of a named resource with an increase
 * in percent.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class RoulettesData : UpdatableData
{
    [JsonPropertyName("reroll_price"), CloudKey("reroll_price")] public RouleteRollData? rerollPrice;
    [JsonPropertyName("roll_price"), CloudKey("roll_price")] public RouleteRollData? rollPrice;
}

public sealed class RouleteRollData : UpdatableData
{
    /// <summary>
    /// The stored keys are "value" and "type", not the field names.
    /// </summary>
    [JsonPropertyName("value"), CloudKey("value")] public int resource_count;
    [JsonPropertyName("type"), CloudKey("type")] public string? resource_name;
    [CloudKey] public int increase_percent;
}
