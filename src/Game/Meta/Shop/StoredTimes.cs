/*
 * Keeps a time as text under its key: text that cannot be read as a time gives null, and saving
 * null deletes the key.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Saves points in time on the device.</summary>
static class StoredTimes
{
    public static DateTime? GetTime(this Preferences preferences, string key) =>
        DateTime.TryParse(preferences.GetString(key), CultureInfo.CurrentCulture, out var time) ? time : null;

    public static void SetTime(this Preferences preferences, string key, DateTime? time)
    {
        if (time is { } moment) preferences.SetString(key, moment.ToString(CultureInfo.CurrentCulture));
        else preferences.Delete(key);
    }
}
