namespace Fenholt.Story;

/// <summary>Saves on the device which days' lessons the player has had, in the level and between the days.</summary>
public sealed class TutorialSaveManager(Preferences preferences)
{
    const string s_day = "Tutorial_Day_", s_meta_day = "Tutorial_Meta_";

    /// <param name="isWon">The answer if this device has no record of the day's lessons.</param>
    public bool CheckIfComplete(int dayID, bool isWon = false) => IsSet(s_day, dayID, isWon);
    public void SaveCompleteStateByDay(int dayID) => Set(s_day, dayID);
    public void ClearStateByDay(int dayID) => Clear(s_day, dayID);

    /// <param name="isWon">The answer if this device has no record of the day's lessons.</param>
    public bool MetaCheckIfComplete(int dayID, bool isWon = false) => IsSet(s_meta_day, dayID, isWon);
    public void MetaSaveCompleteStateByDay(int dayID) => Set(s_meta_day, dayID);
    public void ClearMetaStateByDay(int dayID) => Clear(s_meta_day, dayID);

    bool IsSet(string prefix, int day, bool otherwise) => preferences.GetInt(Key(prefix, day), otherwise ? 1 : 0) == 1;
    void Set(string prefix, int day) => preferences.SetInt(Key(prefix, day), 1);

    // Not deleted, because without a record a day that was won before may have no lessons.
    void Clear(string prefix, int day) => preferences.SetInt(Key(prefix, day), 0);
    static string Key(string prefix, int day) => string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{prefix}{day}");
}
