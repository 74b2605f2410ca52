using Fenholt.Characters.Units.Ranged.States;
using Fenholt.Level;

namespace Fenholt.Characters.Units.Ranged.Archers.States;

/// <summary>Whiles the time away, and after a fight turns to the hero again.</summary>
public sealed class ArcherIdleState : RecruitRangedIdleState
{
    public ArcherIdleAnimationState idleAnimState = null!;
    public float minIdleAnimTransitionTime = 5;
    public float maxIdleAnimTransitionTime = 10;

    double _isBoredFrom;
    bool _isSeeEnemy = true;

    public override void RunOnStart() => _isBoredFrom = World.Time.Now + World.Random.Range(minIdleAnimTransitionTime, maxIdleAnimTransitionTime);

    public override State? RunCurrentState()
    {
        TurnAfterFight();
        return recruit.Occupied || spot.CollidedWithObstacle || World.Time.Now < _isBoredFrom ? base.RunCurrentState() : idleAnimState;
    }

    void TurnAfterFight()
    {
        if (spot.CollidedWithObstacle)
        {
            _isSeeEnemy = true;
            return;
        }
        if (!_isSeeEnemy) return;
        _isSeeEnemy = false;
        recruit.FreezeRotate(false);
        if (recruit is { Occupied: true, recruitmentSystem: { } squad }) recruit.Movement.RotateTowards(squad.PlayerMovement.Position);
    }
}
