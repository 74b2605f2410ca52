/*
 * Changes the game's language by an index into Locales. The list is filled when the component is
 * enabled; until then it is empty and every index is rejected.
 */
namespace Fenholt.UI;

public sealed class LanguageChangeHandler : Component
{
    LocalizationSettings _localizedSettings = null!;
    Preferences _preferences = null!;

    public IReadOnlyList<Locale> Locales { get; private set; } = [];

    [Inject]
    public void Construct(LocalizationSettings settings, Preferences preferences) => (_localizedSettings, _preferences) = (settings, preferences);

    protected override void OnEnabled() => Locales = _localizedSettings.AvailableLocales;

    /// <summary>An invalid index changes nothing.</summary>
    public void ChangeLanguage(int index)
    {
        if (index < 0 || index >= Locales.Count) return;
        World.Language = Locales[index].Language.On(World.Language.Device);
        // Stores the code and not the index, so this entry does not depend on the list's order.
        _preferences.SetString(LocalizationSettings.DeviceKey, World.Language.Code);
    }
}
