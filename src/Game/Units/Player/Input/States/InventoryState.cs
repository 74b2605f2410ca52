using Fenholt.Level;
using Fenholt.Services;
using Fenholt.Units;

namespace Fenholt.Characters.PlayerCharacter.InputStates;

public sealed class InventoryState : State
{
    public GameplayState gameplayState = null!;
    public DeathState _deathState = null!;
    public Player _player = null!;

    PlayerControls _controls = null!;

    [Inject]
    void Construct(PlayerControls controls) => _controls = controls;

    public override void RunOnStart()
    {
        InputEvents.OnInventoryOpen?.Invoke();
        AnalyticsEvents.InventoryOpened();
    }

    public override State? RunCurrentState()
    {
        if (_player.Health <= 0) return _deathState;
        if (_controls.Menu.Pressed || _controls.Inventory.Pressed)
        {
            InputEvents.OnInventoryClose?.Invoke();
            return gameplayState;
        }
        if (_controls.InventoryUse.Pressed) InputEvents.OnInventoryUse?.Invoke();
        return this;
    }
}
