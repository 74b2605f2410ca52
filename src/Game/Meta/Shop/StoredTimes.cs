using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Moments that the device remembers from one start to the next.</summary>
static class StoredTimes
{
    public static DateTime? GetTime(this Preferences preferences, string key) =>
        DateTime.TryParse(preferences.GetString(key), CultureInfo.CurrentCulture, out var time) ? time : null;

    public static void SetTime(this Preferences preferences, string key, DateTime? time)
    {
        if (time is { } moment) preferences.SetString(key, moment.ToString(CultureInfo.CurrentCulture));
        else preferences.Delete(key);
    }

    /// <summary>Whether the moment under the key lies before today, or never was.</summary>
    public static bool IsNewDay(this Preferences preferences, string key, DateTime now)
    {
        if (preferences.GetTime(key) is not { } last) return true;
        // Somebody has set the clock back: he need not wait until it has caught up, only until tomorrow.
        if (last > now) preferences.SetTime(key, now);
        return last.Date < now.Date;
    }
}
