/*
 * Wraps a set as a tree of accessors for its days, its progress and its summary. The tree is built
 * once, at construction, and each child gets a cloud position below that of the set. The inherited
 * sendToDatabase writes the set together with its nested records.
 */
namespace Fenholt.Data;

public sealed class SetDataAccessor(SetData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessorDatabaseSync<SetData>(data, userID, dataPos)
{
    /// <summary>
    /// Null days are left out and a missing dictionary gives an empty one, so getDay returns null
    /// for such days.
    /// </summary>
    public OrderedDictionary<string, DayDataProgressAccessor> days { get; set; } =
        fillDataAccessorsDict(data.days, "days", dataPos, userID, (record, user, pos) => new DayDataProgressAccessor(record, user, pos));

    /// <summary>
    /// A missing record is created inside the set's data, so that changes made through the accessor
    /// reach the set.
    /// </summary>
    public SetProgressAccessor progress { get; } = new(data.user_set_progress ??= new(), userID, Inside(dataPos, "user_set_progress"));
    /// <summary>
    /// The position needs the cloud key "attempts", not the field's name, to point at the place
    /// where SetData stores this record.
    /// </summary>
    public SetAttributionAccessor attribution { get; } = new(data.attribution ??= new(), userID, Inside(dataPos, "attempts"));

    public int order { get => _data.order; set => Set(ref _data.order, value); }

    protected override bool SendsNestedRecords => true;

    /// <param name="dayID">Counted from 0.</param>
    public DayDataProgressAccessor? getDay(int dayID) => days.GetValueOrDefault($"{DataStrings.Levels.dayNameBase}{dayID + 1}");
}

public sealed class SetAttributionAccessor(SetAttribution data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<SetAttribution>(data, userID, dataPos)
{
    public int AttemptsCount { get => _data.attempts_count; set => Set(ref _data.attempts_count, value); }
    public bool IsLocked { get => _data.is_locked; set => Set(ref _data.is_locked, value); }
    public bool PassByFirstAttepmt { get => _data.pass_by_first_attempt; set => Set(ref _data.pass_by_first_attempt, value); }
    public float SetPassDuration { get => _data.set_pass_duration; set => Set(ref _data.set_pass_duration, value); }
    public Timestamp PassTimestamp { get => _data.pass_timestamp; set => Set(ref _data.pass_timestamp, value); }
}
