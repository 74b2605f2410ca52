/*
 * Announces the pause menu on entry and exit, and keeps the state until the key or the PauseMenu
 * itself ends it. Hear only records the key; RunCurrentState acts on it and picks the next state,
 * with death ahead of the rest.
 */
namespace Fenholt.Units;

/// <summary>The pause menu is open. The menu key closes it only if no other window covers its main window.</summary>
public sealed class MenuState : State, IHearsKeys
{
    public required GameplayState gameplayState;
    public required SelectionState selectionState;
    public required DeathState _deathState;
    public required Player _player;

    UpgradesManager _upgradeMag = null!;
    PauseMenu? _pauseMenu;
    bool _isClosedByKey;

    [Inject]
    void Construct(UpgradesManager upgradeMag) => _upgradeMag = upgradeMag;

    public override void RunOnStart()
    {
        _isClosedByKey = false;
        _pauseMenu ??= Object.Scene!.Find<PauseMenu>(includeInactive: true);
        World.Scenes.Find<CursorVision>()?.ActivateCursor();
        InputEvents.OnMenuOpen?.Invoke();
    }

    public override void RunOnExit() => InputEvents.OnMenuClose?.Invoke();

    public override State? RunCurrentState()
    {
        if (_player.Health <= 0) return _deathState;
        // If no PauseMenu was found, isOpen cannot end the state, and only the key or death does.
        if (!_isClosedByKey && _pauseMenu is not { isOpen: false }) return this;
        return _upgradeMag.SelectionProccess ? selectionState : gameplayState;
    }

    /// <summary>
    /// A recorded press stays until RunOnStart clears it.
    /// </summary>
    public void Hear(PlayerControls keys) => _isClosedByKey |= keys.Menu.Pressed && _pauseMenu is not { MenuWindowActive: false };
}
