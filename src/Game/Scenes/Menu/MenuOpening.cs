/*
 * Runs the opening of the menu once: the curtain is initialised and fades out, then the player
 * starts and the menu's music is connected to it. While enabled, it also brings back the menu's
 * main look when the settings close.
 */
namespace Fenholt.Scenes;

/// <summary>Raises the curtain and starts the music when the menu opens.</summary>
public sealed class MenuOpening : Component
{
    const float Pause = 0.2f;

    public required StartFadeView curtain;
    public required MenuFunctional looks;
    public required AmbientAudioPlayer player;
    public required MainMenuAmbientAudio music;

    SettingsUI _settings = null!;

    [Inject]
    void Construct(SettingsUI settings) => _settings = settings;

    /// <summary>
    /// Needs the injected settings. OnDisabled removes the same handler, so enabling again does not
    /// add a second one.
    /// </summary>
    protected override void OnEnabled() => _settings.OnCloseSettings += looks.MainMenu;
    protected override void OnDisabled() => _settings.OnCloseSettings -= looks.MainMenu;

    protected override void OnFirstRun()
    {
        curtain.Init();
        curtain.FadeOut(Pause);
        player.Init();
        player.Play();
        music.ConnectAmbientPlayer(player);
        music.Play();
    }
}
