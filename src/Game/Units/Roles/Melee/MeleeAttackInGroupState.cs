namespace Fenholt.Units;

/// <summary>Fights near the hero. Rejoins the squad after the fight or when the hero is too far away.</summary>
public class MeleeAttackInGroupState : MeleeState
{
    public override State? RunCurrentState()
    {
        if (EndBesideHero() is { } end) return end;
        if (attackSpotRange.Get<Enemy>(out var enemy))
        {
            recruit.ClearDestination();
            recruit.Movement.RotateTowards(enemy.Position, recruit.freezeRotation);
            animController.Attack();
            return this;
        }
        if (!sightSpotRange.Get<Enemy>(out var next)) return Rejoin();
        recruit.SetDestination(next.Transform);
        return this;
    }

    public override void RunOnExit() => animController.UnAttack();
}
