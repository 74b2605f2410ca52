namespace Fenholt.Units;

/// <summary>Takes up the work to which it has been sent.</summary>
public sealed class EngineerIdleState : MeleeIdleState
{
    public EngineerBuildState buildState = null!;
    public EngineerCryptDoorBreakState cryptState = null!;

    public override State? RunCurrentState() => FindWork() ?? base.RunCurrentState();

    State? FindWork()
    {
        if (!IsFree || recruit.WorkZone is not { } place || !spot.Holds(place)) return null;
        return place switch
        {
            CryptInteractionZone => TrySetWork(place, cryptState, this),
            IBuildZone => TrySetWork(place, buildState, this),
            _ => null,
        };
    }
}
