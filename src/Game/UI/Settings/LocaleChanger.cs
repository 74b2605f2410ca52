/*
 * Picks the other language and selects it in the drop-down of SettingsUI, whose listener then
 * applies and stores it. The button hides itself if there are fewer than two languages.
 */
namespace Fenholt.UI;

/// <summary>Switches between English and Polish with one press, for players who cannot read the language setting.</summary>
public sealed class LocaleChanger : Component
{
    const string English = "en", Polish = "pl";

    LocalizationSettings _localizedSettings = null!;
    SettingsUI _settings = null!;

    [Inject]
    public void Construct(LocalizationSettings localizedSettings, SettingsUI settings) => (_localizedSettings, _settings) = (localizedSettings, settings);

    public void ChangeLocale()
    {
        // Any language other than English leads to English.
        var wanted = World.Language.Code == English ? Polish : English;
        var locales = _localizedSettings.AvailableLocales;
        // If the wanted language has no texts, no entry matches and nothing changes.
        for (var i = 0; i < locales.Count; i++)
            if (locales[i].Language.Code == wanted)
                _settings._locale.Value = i;
    }

    protected override void OnFirstRun() => Object.SetActive(_localizedSettings.AvailableLocales.Count > 1);
}
