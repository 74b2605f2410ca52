namespace Fenholt.Units;

/// <summary>Waits for the end of a blow before the unit rejoins the squad.</summary>
public abstract class MeleeWaitAfterAttackState : FightState
{
    public required MeleeAnimationController animController;

    public override State? RunCurrentState() => animController.AttackEnded ? Rejoin() : this;
}
