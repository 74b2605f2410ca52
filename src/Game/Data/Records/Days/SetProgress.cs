/*
 * Stores the progress of a set: its attempts, the perks and temporary talents in use, and the try
 * that is being played. SetProgressAccessor creates the two collections if they are missing and
 * builds their keys and entries.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class SetProgress : UpdatableData
{
    [DataObjectField] public string? passAttemptId;
    [DataObjectField] public string? bestAttempt;
    [DataObjectField] public bool pass_by_first_attempt;
    [DataObjectField] public int replay;
    [DataObjectField] public Timestamp first_replay_time;
    [DataObjectField] public OrderedDictionary<string, SetAttribution>? attempts_history;
    /// <summary>
    /// Each key is made of the perk's id, the target's type and the target's id, so it must change
    /// if one of them does.
    /// </summary>
    [JsonPropertyName("applied_perks"), DataObjectField("applied_perks")] public OrderedDictionary<string, AppliedPerkData>? appliedPerks;
    [JsonPropertyName("applied_temp_talents_ids"), DataObjectField("applied_temp_talents_ids")] public List<string>? applied_temp_talents_data;
    [DataObjectField] public SetTryProgressData? curren_set_try;
}
