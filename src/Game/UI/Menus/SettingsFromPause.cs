/*
 * Open hides the pause menu without closing it, so time stays held, and Return shows it again when
 * the settings close.
 */
namespace Fenholt.UI;

/// <summary>Opens the settings in place of the pause menu, which returns afterwards.</summary>
public sealed class SettingsFromPause : Component
{
    public required PauseMenu menu;

    SettingsUI? _settings;

    [Inject(Optional = true)]
    void Construct(SettingsUI? settings) => _settings = settings;

    public void Open()
    {
        // Without settings nothing would bring the menu back, so it stays visible.
        if (_settings is null) return;
        menu.Show(false);
        _settings.OnCloseSettings += Return;
        _settings.ActiveSettings();
    }

    /// <summary>
    /// Otherwise the settings' event would still call Return on a destroyed object.
    /// </summary>
    protected override void OnDestroyed() => Forget();

    void Return()
    {
        Forget();
        menu.Show(true);
    }

    void Forget()
    {
        if (_settings is not null) _settings.OnCloseSettings -= Return;
    }
}
