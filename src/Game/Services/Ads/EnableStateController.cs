/*
 * Reads the switch from the preferences at each access, counts a missing entry as on, and tells
 * listeners after a changed value has been saved.
 */
namespace Fenholt.Services;

/// <summary>Stores on the device whether adverts are switched on.</summary>
public sealed class EnableStateController(Preferences preferences)
{
    public static readonly string s_isAdsEnabledKey = "IsEnabled";

    public event Action? StateChanged;

    public bool IsEnabled
    {
        get => preferences.GetInt(s_isAdsEnabledKey, 1) == 1;
        set
        {
            if (value == IsEnabled) return;
            preferences.SetInt(s_isAdsEnabledKey, value ? 1 : 0);
            StateChanged?.Invoke();
        }
    }
}
