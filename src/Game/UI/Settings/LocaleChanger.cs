namespace Fenholt.UI;

/// <summary>Changes between the game's two first languages with one press, for whoever cannot read where the choice of languages is.</summary>
public sealed class LocaleChanger : Component
{
    const string English = "en", Polish = "pl";

    LocalizationSettings _localizedSettings = null!;
    SettingsUI _settings = null!;

    [Inject]
    public void Construct(LocalizationSettings localizedSettings, SettingsUI settings) => (_localizedSettings, _settings) = (localizedSettings, settings);

    public void ChangeLocale()
    {
        var wanted = World.Language.Code == English ? Polish : English;
        var locales = _localizedSettings.AvailableLocales;
        for (var i = 0; i < locales.Count; i++)
            if (locales[i].Language.Code == wanted)
                _settings._locale.Value = i;
    }

    protected override void OnFirstRun() => Object.SetActive(_localizedSettings.AvailableLocales.Count > 1);
}
