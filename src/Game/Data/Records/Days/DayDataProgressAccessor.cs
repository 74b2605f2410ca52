/*
 * Lets the game read and change the progress of one day. Each setter passes the field by reference
 * to Set, which writes and marks the record only if the value differs. The statistics are a record
 * of their own, so a new death marks that record and not the day's.
 */
namespace Fenholt.Data;

public sealed class DayDataProgressAccessor(DayDataProgress data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<DayDataProgress>(data, userID, dataPos)
{
    /// <summary>
    /// Missing statistics are created inside the day's record, so that counts made through this
    /// accessor belong to the day and are not lost with a temporary object.
    /// </summary>
    public DayStatisticAccessor Statistics { get; } = new(data.statistics ??= new(), userID, Inside(dataPos, "statistics"));

    public int CountOfAttempts { get => _data.count_of_attempts; set => Set(ref _data.count_of_attempts, value); }

    public float day_pass_attempts_duration
    {
        get => _data.day_pass_attempts_duration;
        set => Set(ref _data.day_pass_attempts_duration, value);
    }

    public bool PassByFirstAttempt { get => _data.pass_by_first_attempt; set => Set(ref _data.pass_by_first_attempt, value); }
    public bool Passed { get => _data.passed; set => Set(ref _data.passed, value); }
    public Timestamp PassTimestamp { get => _data.day_pass_timestamp; set => Set(ref _data.day_pass_timestamp, value); }
    public Timestamp FirstLooseTimestamp { get => _data.first_loose_timestamp; set => Set(ref _data.first_loose_timestamp, value); }
}

public sealed class DayStatisticAccessor(DayStatistic data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<DayStatistic>(data, userID, dataPos)
{
    public int DeathCount { get => _data.death_count; set => Set(ref _data.death_count, value); }
    public int RewardedVideoView { get => _data.rewarded_video_view; set => Set(ref _data.rewarded_video_view, value); }
}
