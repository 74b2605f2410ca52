/*
 * Halts the hero's movement, then switches Movement and the state managers below the player on or
 * off together. OnCreation looks them up once, so it has to run before SetControlsActiveState and
 * needs the provider to find a player.
 */
namespace Fenholt.Story;

/// <summary>While it is disabled, the hero stands still and does not react to the keys.</summary>
public sealed class PlayerControlsActiveController : ActiveController
{
    public required TransformProvider _playerTransformProvider;

    Movement _movement = null!;
    List<StateManager> _stateManagers = [];

    protected override void OnCreation()
    {
        var player = _playerTransformProvider.GetTransform()!.Object;
        (_movement, _stateManagers) = (player.Require<Movement>(), player.GetAllBelow<StateManager>());
    }

    protected internal override void SetControlsActiveState(bool activeState)
    {
        _movement.SetDirection(MovementDirection.Stand);
        _movement.Stop();
        _movement.Enabled = activeState;
        foreach (var machine in _stateManagers) machine.Enabled = activeState;
    }
}
