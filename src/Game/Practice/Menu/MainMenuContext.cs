/*
 * Brings up the splash, audio, view and resolution handler of a menu in two phases, where Init has
 * to come before Play. Destruct is passed on to the view.
 */
namespace Fenholt.Practice;

/// <summary>Starts the parts of the older menu in order.</summary>
public sealed class MainMenuContext : Component
{
    public required AmbientAudioPlayer _ambientAudioPlayer;
    public required MainMenuAmbientAudio _ambientAudio;
    public required MainMenuView _mainMenu;
    public required ScreenTransition _splash;
    public required ScreenResolutionHandler _resHandler;

    public void Init()
    {
        _splash.Play();
        _ambientAudioPlayer.Init();
        _mainMenu.Init();
        _resHandler.Init();
        _ambientAudio.ConnectAmbientPlayer(_ambientAudioPlayer);
    }

    public void Play()
    {
        // Sets the normal speed before anything plays, whatever scale was in force until then.
        World.Time.BaseScale = 1;
        _ambientAudioPlayer.Play();
        _ambientAudio.Play();
        _mainMenu.Play();
    }

    public void Destruct() => _mainMenu.Destruct();
}
