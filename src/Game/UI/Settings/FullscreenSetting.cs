namespace Fenholt.UI;

/// <summary>Switches between window and full screen. The device remembers the choice.</summary>
public sealed class FullscreenSetting : Component
{
    const string Key = "Fullscreen";

    public required Toggle _toggle;

    Preferences _preferences = null!;
    Display _display = null!;

    [Inject]
    void Construct(Preferences preferences, AppHost host) => (_preferences, _display) = (preferences, host.Display);

    protected override void OnCreated()
    {
        if (_preferences.Has(Key)) _display.Fullscreen = _preferences.GetInt(Key) == 1;
        _toggle.onValueChanged.AddListener(Change);
    }

    // The older menu can change it as well.
    protected override void OnFrame()
    {
        if (_toggle.IsOn != _display.Fullscreen) _toggle.Show(_display.Fullscreen);
    }

    public void Change(bool isFullscreen) => _display.Fullscreen = isFullscreen;

    /// <summary>Keeps the current choice for the next start.</summary>
    public void Keep() => _preferences.SetInt(Key, _display.Fullscreen ? 1 : 0);
}
