/*
 * Deletes all preferences in the injected store and flushes it at once, so that the deletion does
 * not wait for a later flush.
 */
namespace Fenholt.Developer;

public sealed class PreferencesClearer : Component
{
    Preferences _preferences = null!;

    [Inject]
    void Construct(Preferences preferences) => _preferences = preferences;

    [ButtonMethod("Clear preferences")]
    public void ClearPreferences()
    {
        _preferences.DeleteAll();
        _preferences.Flush();
        EngineHelper.GreenColorLog("The preferences are cleared");
    }
}
