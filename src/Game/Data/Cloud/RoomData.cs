using System.Text.Json.Serialization;
using Fenholt.Data;

namespace Fenholt.Firestore.GameEvents;

/// <summary>A room in which players meet for an event.</summary>
public class RoomData
{
    [JsonPropertyName("active"), CloudKey("active")] public bool Active;
    [JsonPropertyName("full_of_users"), CloudKey("full_of_users")] public bool FullOfUsers;
    [JsonPropertyName("roomId"), CloudKey("roomId")] public string? RoomID;
    [JsonPropertyName("uid"), CloudKey("uid")] public string? UserID;
    [JsonPropertyName("event_id"), CloudKey("event_id")] public string? EventID;
    [JsonPropertyName("event_type"), CloudKey("event_type")] public string? EventType;
    [JsonPropertyName("creation_date"), CloudKey("creation_date")] public SavableTimestamp CreationDate;
    [JsonPropertyName("competitorsUIDs"), CloudKey("competitorsUIDs")] public List<string>? CompetitorsUIDs;
    [JsonPropertyName("rewardedUIDs"), CloudKey("rewardedUIDs")] public List<string>? RewardedUIDs;
    [JsonPropertyName("winners"), CloudKey("winners")] public List<string>? Winners;
}
