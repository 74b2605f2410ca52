/*
 * Records the user's app sessions and how many there were. Where a field has two attributes, its
 * JSON name and its cloud key are the same text, so both have to be changed together.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class AppEngagementData : UpdatableData
{
    [JsonPropertyName("sessions_count"), DataObjectField("sessions_count")] public int sessionsCount;
    [DataObjectField] public OrderedDictionary<string, UserSession>? sessions;
}

public sealed class UserSession : UpdatableData
{
    [JsonPropertyName("session_start"), DataObjectField("session_start")] public SavableTimestamp start;
    [JsonPropertyName("session_end"), DataObjectField("session_end")] public SavableTimestamp end;
    [JsonPropertyName("in_app_time"), DataObjectField("in_app_time")] public float inAppTime; // seconds

    /// <summary>
    /// The constructor below removes the implicit one, so this has to be declared for sessions that
    /// are created without a start.
    /// </summary>
    public UserSession() { }

    public UserSession(SavableTimestamp start) => this.start = start;

    public void SetEndTime(SavableTimestamp time) => end = time;
}
