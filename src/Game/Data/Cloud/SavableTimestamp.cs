/*
 * A mutable counterpart of Timestamp whose marked fields DataObjectsConvertor can find and fill.
 * Its own constructor checks no ranges; that happens only in ToTimestamp, when the Timestamp is
 * built.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

/// <summary>A time as records store it: seconds since 1970 and nanoseconds.</summary>
public record struct SavableTimestamp
{
    /// <summary>
    /// These field names also serve as JSON names, so renaming them affects stored saves.
    /// </summary>
    [DataObjectField] public long _seconds;
    [DataObjectField] public int _nanoseconds;

    public SavableTimestamp(long seconds, int nanoseconds)
    {
        _seconds = seconds;
        _nanoseconds = nanoseconds;
    }

    /// <summary>
    /// Ignored in JSON because the fields already hold the same value.
    /// </summary>
    [JsonIgnore] public readonly long Seconds => _seconds;
    [JsonIgnore] public readonly int Nanoseconds => _nanoseconds;

    public static SavableTimestamp FromTimestamp(Timestamp timestamp) => new(timestamp.Seconds, timestamp.Nanoseconds);

    /// <summary>Ignores the time zone.</summary>
    public static SavableTimestamp FromDateTime(DateTime dateTime) => new(
        dateTime.Ticks / TimeSpan.TicksPerSecond + Timestamp.MinSeconds,
        (int)(dateTime.Ticks % TimeSpan.TicksPerSecond * TimeSpan.NanosecondsPerTick));

    /// <summary>
    /// Overwrites the struct in place. Called on a copy, it leaves the source unchanged.
    /// </summary>
    public void UpdateFromTimestamp(Timestamp timestamp) => this = FromTimestamp(timestamp);

    public readonly Timestamp ToTimestamp()
    {
        try
        {
            return new Timestamp(_seconds, _nanoseconds);
        }
        catch (ArgumentOutOfRangeException refusal)
        {
            Log.Error(refusal.Message);
            // Out-of-range values are logged and become second 0, the start of 1970, instead of an
            // exception.
            return default;
        }
    }
}
