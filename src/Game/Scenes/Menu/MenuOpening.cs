using Fenholt.AudioSystem;
using Fenholt.AudioSystem.AmbientControllers;
using Fenholt.UI;
using Fenholt.UI.MainMenu;

namespace Fenholt.Scenes;

/// <summary>When the menu opens, its curtain rises and its music comes up; the player's fortune does not matter yet.</summary>
public sealed class MenuOpening : Component
{
    const float Pause = 0.2f;

    public required StartFadeView curtain;
    public required MenuFunctional looks;
    public required AmbientAudioPlayer player;
    public required MainMenuAmbientAudio music;

    UserInterface _userInterface = null!;
    SettingsUI _settings = null!;

    [Inject]
    void Construct(UserInterface userInterface, SettingsUI settings) => (_userInterface, _settings) = (userInterface, settings);

    protected override void OnEnabled() => _settings.OnCloseSettings += looks.MainMenu;
    protected override void OnDisabled() => _settings.OnCloseSettings -= looks.MainMenu;

    protected override void OnFirstRun()
    {
        _userInterface.DeactiveInterface();
        curtain.Init();
        curtain.FadeOut(Pause);
        player.Init();
        player.Play();
        music.ConnectAmbientPlayer(player);
        music.Play();
    }
}
