namespace Fenholt.Units;

public sealed class CivilianIdleState : NonCombatIdleState
{
    public CivilianWorkInBaseState workState = null!;

    public override State? RunCurrentState()
    {
        // He walks to a wall when he is sent there, but cannot defend it and would wait there for good.
        if (IsFree && recruit.OrderedToStay) recruit.ClearWorkZone();
        return IsFree && recruit.WorkZone is WorkInBaseInteractionZone door && closeSpot.Holds(door)
            ? TrySetWork(door, workState, this)
            : base.RunCurrentState();
    }
}

public sealed class CivilianIdleAnimationState : IdleAnimationState;
