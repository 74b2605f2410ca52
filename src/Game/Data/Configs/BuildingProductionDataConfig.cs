/*
 * Pairs a product with its production time, under cloud keys that differ from the field names.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class BuildingProductionDataConfig
{
    [CloudKey("type")] public string? product_type;
    [JsonPropertyName("prod_time"), CloudKey("prod_time")] public int production_time; // milliseconds
}
