namespace Fenholt.Practice;

/// <summary>The life of the older menu's scene.</summary>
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
