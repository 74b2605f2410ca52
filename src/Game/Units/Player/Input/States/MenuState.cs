namespace Fenholt.Units;

/// <summary>The pause menu is open. Only its main window closes by the menu key; a window over it comes first.</summary>
public sealed class MenuState : State
{
    public GameplayState gameplayState = null!;
    public SelectionState selectionState = null!;
    public DeathState _deathState = null!;
    public Player _player = null!;

    PlayerControls _controls = null!;
    UpgradesManager _upgradeMag = null!;
    PauseMenu? _pauseMenu;

    [Inject]
    void Construct(PlayerControls controls, UpgradesManager upgradeMag) => (_controls, _upgradeMag) = (controls, upgradeMag);

    public override void RunOnStart()
    {
        _pauseMenu ??= Object.Scene!.Find<PauseMenu>(includeInactive: true);
        World.Scenes.Find<CursorVision>()?.ActivateCursor();
        InputEvents.OnMenuOpen?.Invoke();
    }

    public override void RunOnExit() => InputEvents.OnMenuClose?.Invoke();

    public override State? RunCurrentState()
    {
        if (_player.Health <= 0) return _deathState;
        var closedByItself = _pauseMenu is { isOpen: false };
        var closedByKey = _controls.Menu.Pressed && _pauseMenu is not { MenuWindowActive: false };
        if (!closedByItself && !closedByKey) return this;
        return _upgradeMag.SelectionProccess ? selectionState : gameplayState;
    }
}
