namespace Fenholt.Units;

/// <summary>Lets a blow end before the unit goes back to the hero.</summary>
public abstract class MeleeWaitAfterAttackState : FightState
{
    public required MeleeAnimationController animController;

    public override State? RunCurrentState() => animController.AttackEnded ? Rejoin() : this;
}
