/*
 * Carries the state of one room as plain fields with two sets of names: one for the JSON
 * serializer and one for DataObjectsConvertor. Both names of a field are equal and should be
 * changed together. As these are fields, the serializer needs IncludeFields to see them.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

/// <summary>A room in which players meet for an event.</summary>
public class RoomData
{
    [JsonPropertyName("active"), DataObjectField("active")] public bool Active;
    [JsonPropertyName("full_of_users"), DataObjectField("full_of_users")] public bool FullOfUsers;
    [JsonPropertyName("roomId"), DataObjectField("roomId")] public string? RoomID;
    [JsonPropertyName("uid"), DataObjectField("uid")] public string? UserID;
    [JsonPropertyName("event_id"), DataObjectField("event_id")] public string? EventID;
    [JsonPropertyName("event_type"), DataObjectField("event_type")] public string? EventType;
    /// <summary>
    /// A struct, so an unset date is not null but the start of 1970.
    /// </summary>
    [JsonPropertyName("creation_date"), DataObjectField("creation_date")] public SavableTimestamp CreationDate;
    [JsonPropertyName("competitorsUIDs"), DataObjectField("competitorsUIDs")] public List<string>? CompetitorsUIDs;
    [JsonPropertyName("rewardedUIDs"), DataObjectField("rewardedUIDs")] public List<string>? RewardedUIDs;
    [JsonPropertyName("winners"), DataObjectField("winners")] public List<string>? Winners;
}
