/*
 * Initialises the main menu and then plays it on the first run, and destructs it when destroyed.
 */
namespace Fenholt.Practice;

/// <summary>Starts and ends the older menu.</summary>
public sealed class GameContext : Component
{
    public required MainMenuContext _mainMenu;

    protected override void OnFirstRun()
    {
        _mainMenu.Init();
        _mainMenu.Play();
    }

    protected override void OnDestroyed() => _mainMenu.Destruct();
}
