/*
 * Holds a building's product and its production time, stored as "type" and "prod_time".
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class BuildingProductionDataConfig
{
    [DataObjectField("type")] public string? product_type;
    [JsonPropertyName("prod_time"), DataObjectField("prod_time")] public int production_time; // milliseconds
}
