namespace Fenholt.UI;

/// <summary>Changes between the game's two first languages.</summary>
public sealed class LocaleChanger : Component
{
    const string English = "en", Polish = "pl";

    LocalizationSettings _localizedSettings = null!;

    [Inject]
    public void Construct(LocalizationSettings settings) => _localizedSettings = settings;

    public void ChangeLocale()
    {
        var wanted = World.Language.Code == English ? Polish : English;
        foreach (var locale in _localizedSettings.AvailableLocales)
            if (locale.Language.Code == wanted)
                World.Language = locale.Language.On(World.Language.Device);
    }
}
