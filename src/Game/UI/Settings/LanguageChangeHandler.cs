namespace Fenholt.UI;

/// <summary>Switches the language.</summary>
public sealed class LanguageChangeHandler : Component
{
    public LocalizationSettings localizedSettings = new();

    public IReadOnlyList<Locale> Locales { get; private set; } = [];

    protected override void OnEnabled() => Locales = localizedSettings.AvailableLocales;

    /// <summary>An index beyond the languages changes nothing.</summary>
    public void ChangeLanguage(int index)
    {
        if (index >= 0 && index < Locales.Count) localizedSettings.SelectedLocale = Locales[index];
    }
}
