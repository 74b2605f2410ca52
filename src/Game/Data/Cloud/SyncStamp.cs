using System.Globalization;

namespace Fenholt.Data;

/// <summary>The time of an upload as the documents carry it: its digits, held in a double.</summary>
static class SyncStamp
{
    const string Digits = "yyyyMMddHHmmssffff";

    /// <summary>Times that lie so far apart have different stamps.</summary>
    public static readonly TimeSpan Step = TimeSpan.FromMilliseconds(4);

    /// <summary>Later times never give smaller stamps, though a double cannot hold every digit.</summary>
    public static double Of(DateTimeOffset time) => double.Parse(time.UtcDateTime.ToString(Digits, CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);

    /// <returns>None for the stamp of a document that was never sent.</returns>
    public static DateTimeOffset? ToTime(double stamp) => DateTimeOffset.TryParseExact(
        stamp.ToString("F0", CultureInfo.InvariantCulture), Digits, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var time) ? time : null;
}
