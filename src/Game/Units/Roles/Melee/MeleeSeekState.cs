/*
 * Places the unit behind the front of its line and holds it there while an enemy is in sight but
 * not in reach. An enemy in reach leads to the attack state, a moved defence line to the flee
 * state, and an empty view back to idle. RunOnStart adds two listeners, which RunOnExit removes
 * again.
 */
namespace Fenholt.Units;

/// <summary>Waits near the front of its line until an enemy is in reach.</summary>
public class MeleeSeekState : MeleeState
{
    const float StepUpInterval = 1;

    public MeleeAttackState attackState = null!;
    public State fleeState = null!;

    GameManager _gameManager = null!;
    double _steppedUpAt;
    RecruitsStacking? _currentRecruitStacking;
    /// <summary>
    /// Created once and reused, so that RunOnExit removes the very delegate that RunOnStart added.
    /// </summary>
    Action<UnitObject?>? _turnOutward;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    public override void RunOnStart()
    {
        WatchLine();
        _steppedUpAt = World.Time.Now;
        _currentRecruitStacking = recruit.CurrentRecruitStacking;
        if (_currentRecruitStacking is null) attackSpotRange.Get(out _currentRecruitStacking);
        _currentRecruitStacking?.StackBehindFront(recruit);
        recruit.Movement.OnReachedDestinationRec.AddListener(_turnOutward ??= RotateAgainstTownHall);
    }

    public override State? RunCurrentState()
    {
        if (recruit.IgnoreEnemies || recruit.Occupied) return idleState;
        // Reading the flag clears it, so one move of the line causes one flight.
        if (TakeRetreat()) return fleeState;
        if (attackSpotRange.Contains<Enemy>())
        {
            StepUp();
            recruit.ClearDestination();
            return attackState;
        }
        return sightSpotRange.Contains<Enemy>() ? this : idleState;
    }

    public override void RunOnExit()
    {
        StopWatchingLine();
        if (_turnOutward is not null) recruit.Movement.OnReachedDestinationRec.RemoveListener(_turnOutward);
        _currentRecruitStacking = null;
        if (sightSpotRange.Contains<Enemy>()) return;
        animController.UnAttack();
        recruit.DefenceWalls();
    }

    public void RotateAgainstTownHall(UnitObject? rec) => rec?.Movement.RotateAgainst(_gameManager.TownHallDefLine.Position);

    void StepUp()
    {
        // The clock starts on entry: for a unit that entered at 20.0, an enemy in reach at 20.6
        // causes no step up, but one at 21.0 does.
        if (World.Time.Now - _steppedUpAt < StepUpInterval) return;
        _steppedUpAt = World.Time.Now;
        if (_currentRecruitStacking is null) sightSpotRange.Get(out _currentRecruitStacking);
        _currentRecruitStacking?.StackBehindFront(recruit);
    }
}
