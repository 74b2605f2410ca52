using System.Globalization;

namespace Fenholt.UI;

/// <summary>Lets the player trade sharpness for speed: so many percent of the present resolution.</summary>
public sealed class ResolutionSetting : Component
{
    const string RESOLUTION_PERCENTAGE = "Resolution_Percentage";

    public Slider _resolutionSlider = null!;
    public Label _sliderText = null!;
    public Button _applyResolutionButton = null!;
    public Label _currentResolutionText = null!;

    Preferences _preferences = null!;
    Display _display = null!;
    int _currentResolutionInPercent = 100;
    (int Width, int Height) _shown;

    [Inject]
    void Construct(Preferences preferences, AppHost host) => (_preferences, _display) = (preferences, host.Display);

    protected override void OnCreated()
    {
        _currentResolutionInPercent = _preferences.GetInt(RESOLUTION_PERCENTAGE, 100);
        // Whoever never chose keeps his window.
        if (_preferences.Has(RESOLUTION_PERCENTAGE)) Apply();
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

    // The player may resize the window meanwhile.
    protected override void OnFrame()
    {
        if (_shown != (_display.Width, _display.Height)) ShowResolution();
    }

    void UpdateResolution()
    {
        Apply();
        _preferences.SetInt(RESOLUTION_PERCENTAGE, _currentResolutionInPercent);
        _preferences.Flush();
        ShowResolution();
    }

    // A share is one of the present resolution; all of it is all that the screen has, or nothing could bring it back.
    void Apply()
    {
        if (_currentResolutionInPercent >= 100) _display.SetResolution(int.MaxValue, int.MaxValue, fullscreen: true);
        else _display.SetResolution(_display.Width * _currentResolutionInPercent / 100, _display.Height * _currentResolutionInPercent / 100, fullscreen: true);
    }

    void ShowPercentage() => _sliderText.Text = string.Create(CultureInfo.InvariantCulture, $"{_currentResolutionInPercent}%");

    void ShowResolution()
    {
        _shown = (_display.Width, _display.Height);
        _currentResolutionText.Phrase = Phrase.Of(
            "settings.resolution-now", ("width", _shown.Width), ("height", _shown.Height), ("percent", _currentResolutionInPercent));
    }
}
