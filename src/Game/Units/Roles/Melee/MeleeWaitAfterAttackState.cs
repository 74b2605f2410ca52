namespace Fenholt.Units;

/// <summary>Waits for the end of an attack before the unit returns to the hero.</summary>
public abstract class MeleeWaitAfterAttackState : FightState
{
    public required MeleeAnimationController animController;

    public override State? RunCurrentState() => animController.AttackEnded ? Rejoin() : this;
}
