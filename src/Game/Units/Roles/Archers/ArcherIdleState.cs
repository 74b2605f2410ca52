using Fenholt.Characters.Units.Ranged.States;
using Fenholt.Level;

namespace Fenholt.Characters.Units.Ranged.Archers.States;

/// <summary>Whiles the time away, and after a fight turns to the hero again.</summary>
public sealed class ArcherIdleState : RecruitRangedIdleState
{
    bool _isSeeEnemy = true;

    public override State? RunCurrentState()
    {
        TurnAfterFight();
        var next = base.RunCurrentState();
        return next == this && !recruit.Occupied ? WhileAway() : next;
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
