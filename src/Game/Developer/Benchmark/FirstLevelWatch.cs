using Fenholt.Scenes;

namespace Fenholt.Developer;

/// <summary>
/// Measures in the first level if the player left the menu before the test had ended. It only lowers the quality, because a quiet
/// village tells little about a full night.
/// </summary>
public sealed class FirstLevelWatch : Component
{
    const float WarmUp = 3, Duration = 5;

    AppHost _host = null!;
    Preferences _preferences = null!;
    SettingsUI _settings = null!;
    double _last;
    float _played;
    int _frames;

    [Inject]
    public void Construct(AppHost host, Preferences preferences, SettingsUI settings) => (_host, _preferences, _settings) = (host, preferences, settings);

    protected override void OnFrame()
    {
        var seconds = (float)(World.Time.Real - _last);
        _last = World.Time.Real;
        if (World.Scenes.Active.Name != SceneNames.Level || World.Time.IsPaused || seconds > FPSTester.LongestFrame) return;
        _played += seconds;
        if (_played > WarmUp) _frames++;
        if (_played < WarmUp + Duration) return;
        Enabled = false;
        var level = FPSTester.LevelFor(_frames / (_played - WarmUp), _host.Display);
        if (level < World.Drawing.Quality && FPSTester.IsDue(_host, _preferences, _settings)) _settings.SetQualityValue(level);
    }
}
