/*
 * Each run first compares the sight range with the previous run, and hands over to the see-monster
 * state when an enemy has just come in. Otherwise, if the hero can kill vampires, it keeps
 * ToKillVampireState registered on the nearest zone. That callback, not a return value, starts the
 * kill.
 */
namespace Fenholt.Units;

/// <summary>Notices the first monster, and vampires that lie at the hero's feet.</summary>
public sealed class PlayerDefaultState : State
{
    public required PlayerSeeMonsterState seeMonsterState;
    public required PlayerKillVampireState _playerKillVampireState;
    public required LightWeightSpotRange _spotRange;
    public required LightWeightSpotRange sightSpotRange;
    public StateManager _playerInternalStateManager = null!;
    public required VampireKiller _vampireKiller;

    KillVampireInteractionZone? _killVampireZone;
    bool _monsterInRange;

    public override State? RunCurrentState()
    {
        var saw = _monsterInRange;
        _monsterInRange = sightSpotRange.Contains<Enemy>();
        // An enemy that stays in range does not trigger this again; the range must be empty for
        // one run first.
        if (_monsterInRange && !saw) return seeMonsterState;
        if (_vampireKiller.CanKillVampires) LookForVampire();
        return this;
    }

    public void ToKillVampireState() => _playerInternalStateManager.SwitchState(_playerKillVampireState);

    void LookForVampire()
    {
        var zone = KillVampireInteractionZone.Nearest(_spotRange, Position);
        if (zone == _killVampireZone) return;
        // Unregisters from the old zone before the new one is stored, so only one zone holds the
        // callback.
        if (_killVampireZone.Alive()) _killVampireZone.DeadVampireInteractable.RemoveCallBack(ToKillVampireState);
        _killVampireZone = zone;
        zone?.DeadVampireInteractable.AddCallBack(ToKillVampireState);
    }
}
