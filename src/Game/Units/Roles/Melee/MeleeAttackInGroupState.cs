namespace Fenholt.Units;

/// <summary>Fights near the hero and comes back to the squad when it is over or he goes away.</summary>
public class MeleeAttackInGroupState : MeleeState
{
    /// <summary>Farther from the hero it does not dare to fight.</summary>
    public float _maxFearDistance = 15;

    public override State? RunCurrentState()
    {
        if (recruit.Occupied || recruit.recruitmentSystem is not { } squad) return idleState;
        if (IsNear(squad))
        {
            if (attackSpotRange.Get<Enemy>(out var enemy))
            {
                recruit.ClearDestination();
                recruit.Movement.RotateTowards(enemy.Position, recruit.freezeRotation);
                animController.Attack();
                return this;
            }
            if (sightSpotRange.Get(out enemy))
            {
                recruit.SetDestination(enemy.Transform);
                return this;
            }
        }
        squad.TryAddToBack(recruit);
        return idleState;
    }

    public override void RunOnExit() => animController.UnAttack();

    bool IsNear(RecruitmentSystem squad)
    {
        var way = squad.PlayerMovement.Position - recruit.Position;
        return new Vector2(way.X, way.Y).Length() < _maxFearDistance;
    }
}
