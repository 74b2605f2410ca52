/*
 * Sums up a whole set. UserPlayStatisticsRecorder raises attempts_count when the set is passed,
 * not at each attempt at a day.
 */
namespace Fenholt.Data;

public sealed class SetAttribution : UpdatableData
{
    [DataObjectField] public int attempts_count;
    [DataObjectField] public bool is_locked;
    [DataObjectField] public bool pass_by_first_attempt;
    [DataObjectField] public float set_pass_duration; // seconds
    [DataObjectField] public Timestamp pass_timestamp;
}
