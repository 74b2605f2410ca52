/*
 * Pairs a count with a resource name, stored as value and type.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class ResourceData : UpdatableData
{
    [JsonPropertyName("value"), CloudKey("value")] public int resource_count;
    [JsonPropertyName("type"), CloudKey("type")] public string? resource_name;
}
