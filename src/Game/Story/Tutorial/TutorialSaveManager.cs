namespace Fenholt.Story;

/// <summary>Saves on the device which days' lessons the player has had, in the level and between the days.</summary>
public sealed class TutorialSaveManager(Preferences preferences)
{
    const string s_day = "Tutorial_Day_", s_meta_day = "Tutorial_Meta_";

    public bool CheckIfComplete(int dayID) => IsSet(s_day, dayID);
    public void SaveCompleteStateByDay(int dayID) => Set(s_day, dayID);
    public void ClearStateByDay(int dayID) => Clear(s_day, dayID);

    public bool MetaCheckIfComplete(int dayID) => IsSet(s_meta_day, dayID);
    public void MetaSaveCompleteStateByDay(int dayID) => Set(s_meta_day, dayID);
    public void ClearMetaStateByDay(int dayID) => Clear(s_meta_day, dayID);

    bool IsSet(string prefix, int day) => preferences.GetInt(Key(prefix, day)) == 1;
    void Set(string prefix, int day) => preferences.SetInt(Key(prefix, day), 1);
    void Clear(string prefix, int day) => preferences.Delete(Key(prefix, day));
    static string Key(string prefix, int day) => string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{prefix}{day}");
}
