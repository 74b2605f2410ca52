/*
 * Init completes the list of resolutions and stores an index into it, which RevertToPrevious later
 * uses to set the display.
 */
namespace Fenholt.UI;

/// <summary>The available resolutions. They always include that of the screen.</summary>
public sealed class ScreenResolutionHandler : Component
{
    /// <summary>
    /// Entry i of both lists forms one resolution, so they must change together.
    /// </summary>
    public List<int> _screenWidth = [];
    public List<int> _screenHeight = [];

    Display _display = null!;
    /// <summary>
    /// Stays -1 until Init has run, and RevertToPrevious does nothing until then.
    /// </summary>
    int _previousSettingsIndex = -1;

    [Inject]
    void Construct(AppHost host) => _display = host.Display;

    public void Init()
    {
        var (width, height) = (_display.Width, _display.Height);
        var isKnown = false;
        // Both numbers must match in one entry: 1920 x 1080 does not make 1920 x 1200 known.
        for (var i = 0; i < _screenWidth.Count; i++) isKnown |= _screenWidth[i] == width && _screenHeight[i] == height;
        if (!isKnown)
        {
            _screenWidth.Add(width);
            _screenHeight.Add(height);
        }
        _previousSettingsIndex = _screenWidth.IndexOf(width);
    }

    public void RevertToPrevious()
    {
        if (_previousSettingsIndex >= 0)
            _display.SetResolution(_screenWidth[_previousSettingsIndex], _screenHeight[_previousSettingsIndex], _display.Fullscreen);
    }

    public void SetFullscreen(bool value) => _display.Fullscreen = value;
}
