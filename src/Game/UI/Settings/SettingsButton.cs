namespace Fenholt.UI;

/// <summary>Opens the settings over any scene.</summary>
public sealed class SettingsButton : UserButton
{
    SettingsUI _settings = null!;

    [Inject]
    void Construct(SettingsUI settings) => _settings = settings;

    protected override void OnButtonClick() => _settings.ActiveSettings();
}
