/*
 * Splits time into days, hours, minutes and seconds and does the carrying and borrowing between
 * them. Sums and differences return new values, while ToSec and ToHours flatten a time to one
 * number for comparison.
 */
using System.Globalization;

namespace Fenholt.Level;

/// <summary>A time of the game's clock, or a duration.</summary>
public readonly record struct DayTime(int D, int H, int M, float S)
{
    public const int fullDaySecondsDuration = HoursADay * SecondsAnHour;

    const int HoursADay = 24;
    const int MinutesAnHour = 60;
    const int SecondsAMinute = 60;
    const int SecondsAnHour = MinutesAnHour * SecondsAMinute;

    /// <summary>
    /// Splits whole seconds into the four units: 90061 becomes 1, 1, 1, 1.
    /// </summary>
    public DayTime(int seconds)
        : this(
            seconds / fullDaySecondsDuration, seconds / SecondsAnHour % HoursADay,
            seconds / SecondsAMinute % MinutesAnHour, seconds % SecondsAMinute)
    {
    }

    public static DayTime operator +(DayTime a, DayTime b)
    {
        var seconds = a.S + b.S;
        // Each unit passes its overflow up: 0, 23, 59, 50 plus 15 seconds makes 65 seconds, 60
        // minutes and 24 hours, so 1, 0, 0, 5.
        var minutes = a.M + b.M + (int)(seconds / SecondsAMinute);
        var hours = a.H + b.H + minutes / MinutesAnHour;
        return new(a.D + b.D + hours / HoursADay, hours % HoursADay, minutes % MinutesAnHour, seconds % SecondsAMinute);
    }

    public static DayTime operator +(DayTime time, float seconds) => time + new DayTime(0, 0, 0, seconds);
    public static DayTime operator +(float seconds, DayTime time) => time + seconds;

    public static DayTime operator -(DayTime a, DayTime b)
    {
        // Borrows from the next unit up. If b is later, only the days go negative: zero minus one
        // second is -1, 23, 59, 59, which ToSec still turns into -1.
        var minutes = a.M - b.M - (a.S < b.S ? 1 : 0);
        var hours = a.H - b.H - (minutes < 0 ? 1 : 0);
        return new(
            a.D - b.D - (hours < 0 ? 1 : 0), (hours + HoursADay) % HoursADay,
            (minutes + MinutesAnHour) % MinutesAnHour, (a.S - b.S + SecondsAMinute) % SecondsAMinute);
    }

    /// <summary>
    /// Takes minutes and returns seconds, so 1.5 gives 90.
    /// </summary>
    public static float ConvertToMinutes(float minutes) => minutes * SecondsAMinute;
    public static float ConvertToHours(float hours) => hours * SecondsAnHour;

    public float ToSec(bool ignoreDays) => S + ConvertToMinutes(M) + ConvertToHours(H) + (ignoreDays ? 0 : D * fullDaySecondsDuration);
    public float ToHours(bool ignoreDays) => H + M / (float)MinutesAnHour + S / SecondsAnHour + (ignoreDays ? 0 : D * HoursADay);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{D}, {H}, {M}, {S}");
}
