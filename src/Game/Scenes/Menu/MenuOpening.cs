namespace Fenholt.Scenes;

/// <summary>When the menu opens, its curtain rises and its music comes up.</summary>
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
