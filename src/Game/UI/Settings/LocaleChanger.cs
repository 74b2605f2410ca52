namespace Fenholt.UI;

/// <summary>Changes between the game's two first languages.</summary>
public sealed class LocaleChanger : Component
{
    const string English = "en", Polish = "pl";

    public LocalizationSettings localizedSettings = null!;

    public void ChangeLocale()
    {
        var wanted = localizedSettings.SelectedLocale.Code == English ? Polish : English;
        foreach (var locale in localizedSettings.AvailableLocales)
            if (locale.Code == wanted)
                localizedSettings.SelectedLocale = locale;
    }
}
