using System.Globalization;

namespace Fenholt.UI;

/// <summary>Lets the player choose a lower resolution for more speed, in percent of the screen's.</summary>
public sealed class ResolutionSetting : Component
{
    const string RESOLUTION_PERCENTAGE = "Resolution_Percentage";

    public required Slider _resolutionSlider;
    public required Label _sliderText;
    public required Button _applyResolutionButton;
    public required Label _currentResolutionText;

    Preferences _preferences = null!;
    Display _display = null!;
    int _currentResolutionInPercent = 100;
    (int Width, int Height) _shown;

    /// <summary>The percentage in use. The slider may show another one.</summary>
    public int Applied { get; private set; } = 100;

    [Inject]
    void Construct(Preferences preferences, AppHost host) => (_preferences, _display) = (preferences, host.Display);

    protected override void OnCreated()
    {
        _currentResolutionInPercent = _preferences.GetInt(RESOLUTION_PERCENTAGE, 100);
        Apply();
    }

    protected override void OnFirstRun()
    {
        _resolutionSlider.Value = _currentResolutionInPercent;
        ShowPercentage();
        ShowResolution();
        _resolutionSlider.onValueChanged.AddListener(value =>
        {
            _currentResolutionInPercent = (int)value;
            ShowPercentage();
        });
        _applyResolutionButton.onClick.AddListener(UpdateResolution);
    }

    // The player may resize the window while the settings are open.
    protected override void OnFrame()
    {
        if (_shown != (_display.Width, _display.Height)) ShowResolution();
    }

    public void Choose(int percentage)
    {
        _resolutionSlider.Value = percentage;
        UpdateResolution();
    }

    /// <summary>Keeps the current choice for the next start.</summary>
    public void Keep()
    {
        _preferences.SetInt(RESOLUTION_PERCENTAGE, Applied);
        _preferences.Flush();
    }

    void UpdateResolution()
    {
        Apply();
        ShowResolution();
    }

    /// <summary>Does not switch between window and full screen, which is another setting.</summary>
    void Apply()
    {
        Applied = _currentResolutionInPercent;
        var (width, height) = _display.Window;
        _display.SetResolution(width * Applied / 100, height * Applied / 100, _display.Fullscreen);
    }

    void ShowPercentage() => _sliderText.Text = string.Create(CultureInfo.InvariantCulture, $"{_currentResolutionInPercent}%");

    void ShowResolution()
    {
        _shown = (_display.Width, _display.Height);
        _currentResolutionText.Phrase = Phrase.Of(
            "settings.resolution-now", ("width", _shown.Width), ("height", _shown.Height), ("percent", Applied));
    }
}
