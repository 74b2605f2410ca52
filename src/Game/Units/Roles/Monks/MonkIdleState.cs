namespace Fenholt.Units;

/// <summary>Goes to the vampire to which the monk has been sent.</summary>
public sealed class MonkIdleState : MeleeIdleState
{
    public required MonkKillState killState;

    public override State? RunCurrentState() =>
        IsFree && recruit.WorkZone is KillVampireInteractionZone vampire && spot.Holds(vampire)
            ? TrySetWork(vampire, killState, this)
            : base.RunCurrentState();
}
