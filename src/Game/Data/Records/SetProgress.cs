/*
 * Stores a user's progress in a set: attempt ids, replays, the attempt history, applied perks and
 * talents, and the current try.
 */
using System.Text.Json.Serialization;
using Fenholt.Firestore;

namespace Fenholt.Data;

public sealed class SetProgress : UpdatableData
{
    [CloudKey] public string? passAttemptId;
    [CloudKey] public string? bestAttempt;
    [CloudKey] public bool pass_by_first_attempt;
    [CloudKey] public int replay;
    [CloudKey] public Timestamp first_replay_time;
    [CloudKey] public OrderedDictionary<string, SetAttribution>? attempts_history;
    /// <summary>
    /// JSON and the cloud each have their own attribute, so a changed key must be changed in both.
    /// </summary>
    [JsonPropertyName("applied_perks"), CloudKey("applied_perks")] public OrderedDictionary<string, AppliedPerkData>? appliedPerks;
    [JsonPropertyName("applied_temp_talents_ids"), CloudKey("applied_temp_talents_ids")] public List<string>? applied_temp_talents_data;
    [CloudKey] public SetTryProgressData? curren_set_try;
}
