/*
 * Holds seconds since 1970 and a fraction in nanoseconds, both checked once in the constructor and
 * immutable afterwards.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

/// <summary>A point in time as the cloud document database keeps it.</summary>
public readonly record struct Timestamp
{
    /// <summary>
    /// The first second of year 1, hence negative. SavableTimestamp adds it to move a count from
    /// year 1 to 1970.
    /// </summary>
    public const long MinSeconds = -62135596800;
    public const long MaxSeconds = 253402300799;
    public const int MaxNanoseconds = 999_999_999;

    /// <summary>
    /// Without this mark the serializer would use the struct's default constructor and leave both
    /// get-only properties at 0.
    /// </summary>
    [JsonConstructor]
    public Timestamp(long seconds, int nanoseconds)
    {
        if (seconds is < MinSeconds or > MaxSeconds)
            throw new ArgumentOutOfRangeException(nameof(seconds), seconds, "Outside the years 1 to 9999.");
        if (nanoseconds is < 0 or > MaxNanoseconds)
            throw new ArgumentOutOfRangeException(nameof(nanoseconds), nanoseconds, "Not a fraction of a second.");
        Seconds = seconds;
        Nanoseconds = nanoseconds;
    }

    public long Seconds { get; }
    public int Nanoseconds { get; }

    /// <summary>
    /// Gives a UTC time. A tick is 100 nanoseconds and the division drops the rest: 1234
    /// nanoseconds become 12 ticks.
    /// </summary>
    public DateTime ToDateTime() => DateTime.UnixEpoch.AddSeconds(Seconds).AddTicks(Nanoseconds / TimeSpan.NanosecondsPerTick);
}
