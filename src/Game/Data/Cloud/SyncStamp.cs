using System.Globalization;

namespace Fenholt.Data;

/// <summary>The time of an upload as a double: its digits, read as one number.</summary>
static class SyncStamp
{
    const string Digits = "yyyyMMddHHmmssffff";

    /// <summary>The shortest time between two different stamps.</summary>
    public static readonly TimeSpan Step = TimeSpan.FromMilliseconds(4);

    /// <summary>A double cannot hold all digits, but a later time never has a smaller stamp.</summary>
    public static double Of(DateTimeOffset time) => double.Parse(time.UtcDateTime.ToString(Digits, CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);

    /// <returns>Null if the document was never uploaded.</returns>
    public static DateTimeOffset? ToTime(double stamp) => DateTimeOffset.TryParseExact(
        stamp.ToString("F0", CultureInfo.InvariantCulture), Digits, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var time) ? time : null;
}
