/*
 * Halts the injected player's movement, on activation too, then gives it and the state managers
 * below him the wanted state. OnCreation collects the managers once and needs the player to be
 * injected already.
 */
namespace Fenholt.Story;

/// <summary>Without it the hero stands still and obeys nobody.</summary>
public sealed class PlayerControlsActiveController : ActiveController
{
    Player _player = null!;
    List<StateManager> _stateManagers = [];

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnCreation() => _stateManagers = _player.Object.GetAllBelow<StateManager>();

    protected override void SetControlsActiveState(bool activeState)
    {
        _player.movement.SetDirection(MovementDirection.Stand);
        _player.movement.Stop();
        _player.movement.Enabled = activeState;
        foreach (var machine in _stateManagers) machine.Enabled = activeState;
    }
}
