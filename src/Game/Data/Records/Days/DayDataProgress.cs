/*
 * Keeps a day's attempts, result, play time and timestamps, with further counters in a nested
 * DayStatistic. DayDataProgressAccessor wraps both records and creates the nested one if it is
 * missing.
 */
namespace Fenholt.Data;

public sealed class DayDataProgress : UpdatableData
{
    [DataObjectField] public bool passed;
    [DataObjectField] public int count_of_attempts;
    [DataObjectField] public bool pass_by_first_attempt;
    [DataObjectField] public float day_pass_attempts_duration; // seconds
    [DataObjectField] public Timestamp day_pass_timestamp;
    [DataObjectField] public Timestamp first_loose_timestamp;
    [DataObjectField] public DayStatistic? statistics;
}

public sealed class DayStatistic : UpdatableData
{
    [DataObjectField] public int death_count;
    [DataObjectField] public int rewarded_video_view;
}
