/*
 * On start, the nearest zone is switched off, its vampire is set to dead, and the hero is placed
 * beside it with movement and sorting group disabled. Each run then advances the timer, and after
 * five seconds both are enabled again and the default state returns. The timer alone keeps the
 * state running.
 */
namespace Fenholt.Units;

/// <summary>Drives the stake into a vampire. The hero can do nothing else until it is in.</summary>
public sealed class PlayerKillVampireState : State
{
    const float _TIME_TO_KILL_VAMPIRE = 5;

    public PlayerDefaultState _defaultState = null!;
    public required LightWeightSpotRange _spotRange;
    public required PlayerAnimatorController _playerAnimatorController;
    public required SortingGroup _playerSortingGroup;
    public required Movement _playerMovement;

    readonly Timer _killTimer = new();

    public override void RunOnStart()
    {
        // Another unit may have finished the vampire first.
        if (KillVampireInteractionZone.Nearest(_spotRange, Position) is not { } zone) return;
        zone.Enabled = false;
        zone.vampireAnimator.DieOfPlayer();
        zone.Vampire.SetVampireState(VampireState.Dead);
        _playerAnimatorController.KillVampire();
        StandAt(zone);
        _playerSortingGroup.Enabled = false;
        _killTimer.Restart();
    }

    public override State? RunCurrentState()
    {
        _killTimer.Evaluate(World.Time.Delta);
        // Without a zone, RunOnStart leaves the timer unstarted, and the state ends once CanCount
        // is false. Enabling both components below is harmless then.
        if (_killTimer.CanCount && _killTimer.ElapsedTime < _TIME_TO_KILL_VAMPIRE) return this;
        _killTimer.Stop();
        _playerMovement.Enabled = true;
        _playerSortingGroup.Enabled = true;
        return _defaultState;
    }

    void StandAt(KillVampireInteractionZone zone)
    {
        // A vampire with negative X scale makes the hero turn right, any other makes him turn
        // left.
        if (zone.Vampire.Movement.Transform.LocalScale.X < 0) _playerMovement.RotateRight();
        else _playerMovement.RotateLeft();
        // Stops and turns him while movement is still enabled, then sets X and Z; his height is
        // kept.
        _playerMovement.FullStop();
        _playerMovement.Enabled = false;
        _playerMovement.Position = _playerMovement.Position with { X = zone.PlayerStayPoint.Position.X, Z = 0 };
    }
}
