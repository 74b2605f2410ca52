namespace Fenholt.Units;

public sealed class CivilianIdleState : NonCombatIdleState
{
    public CivilianWorkInBaseState workState = null!;

    public override State? RunCurrentState() =>
        IsFree && recruit.WorkZone is WorkInBaseInteractionZone door && closeSpot.Holds(door)
            ? TrySetWork(door, workState, this)
            : base.RunCurrentState();
}

public sealed class CivilianIdleAnimationState : IdleAnimationState;
