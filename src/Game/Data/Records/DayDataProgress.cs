/*
 * Stores how a day went, with its deaths and watched videos in a nested record. That record can be
 * null, while the counters inside a new one start at 0.
 */
using Fenholt.Firestore;

namespace Fenholt.Data;

public sealed class DayDataProgress : UpdatableData
{
    [CloudKey] public bool passed;
    [CloudKey] public int count_of_attempts;
    [CloudKey] public bool pass_by_first_attempt;
    [CloudKey] public float day_pass_attempts_duration; // seconds
    [CloudKey] public Timestamp day_pass_timestamp;
    [CloudKey] public Timestamp first_loose_timestamp;
    [CloudKey] public DayStatistic? statistics;
}

public sealed class DayStatistic : UpdatableData
{
    [CloudKey] public int death_count;
    [CloudKey] public int rewarded_video_view;
}
