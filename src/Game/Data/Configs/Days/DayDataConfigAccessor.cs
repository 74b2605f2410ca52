/*
 * Wraps one day's record for reading. The wave and reward accessors are built once, during
 * construction, while the scalar properties read the record on each call.
 */
namespace Fenholt.Data;

public sealed class DayDataConfigAccessor(DayDataConfig data, string userID, FirestoreDataPosition dataPos) : DataAccessorSimple
{
    public OrderedDictionary<string, WaveDataAccessor> waves { get; } =
        fillDataAccessorsDict(data.waves, "waves", dataPos, userID, (record, user, pos) => new WaveDataAccessor(record, user, pos));

    public OrderedDictionary<string, ResourceDataAccessor> reward { get; } =
        fillDataAccessorsDict(data.reward, "reward", dataPos, userID, (record, user, pos) => new ResourceDataAccessor(record, user, pos));

    public DayDataConfig data { get; } = data;
    /// <summary>
    /// Integer division drops the remainder: 1999 ms gives 1, and less than 1000 ms gives 0.
    /// </summary>
    public int day_duration_seconds => data.day_duration / 1000;
    public int night_duration_seconds => data.night_duration / 1000;
    public int order => data.order;
    public int xp => data.xp;

    /// <summary>
    /// The key carries a prefix, so 2 looks up "wave-2"; a number without a wave gives null.
    /// </summary>
    public WaveDataAccessor? getWave(int waveID) => waves.GetValueOrDefault($"wave-{waveID}");
}
