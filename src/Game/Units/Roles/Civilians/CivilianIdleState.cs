namespace Fenholt.Units;

public sealed class CivilianIdleState : NonCombatIdleState
{
    public CivilianWorkInBaseState workState = null!;

    public override State? RunCurrentState()
    {
        // He goes to the wall at the word, but he holds none and would wait there for good.
        if (IsFree && recruit.OrderedToStay) recruit.ClearWorkZone();
        return IsFree && recruit.WorkZone is WorkInBaseInteractionZone door && closeSpot.Holds(door)
            ? TrySetWork(door, workState, this)
            : base.RunCurrentState();
    }
}

public sealed class CivilianIdleAnimationState : IdleAnimationState;
