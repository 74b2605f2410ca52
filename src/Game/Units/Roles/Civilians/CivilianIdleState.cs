namespace Fenholt.Units;

public sealed class CivilianIdleState : NonCombatIdleState
{
    public CivilianWorkInBaseState workState = null!;

    public override State? RunCurrentState()
    {
        // Villagers do not defend walls, so the order would never end.
        if (IsFree && recruit.OrderedToStay) recruit.ClearWorkZone();
        return IsFree && recruit.WorkZone is WorkInBaseInteractionZone door && closeSpot.Holds(door)
            ? TrySetWork(door, workState, this)
            : base.RunCurrentState();
    }
}

public sealed class CivilianIdleAnimationState : IdleAnimationState;
