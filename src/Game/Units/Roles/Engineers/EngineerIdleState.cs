/*
 * Looks for work at the assigned zone first and falls back to the melee idle state when there is
 * none to start.
 */
namespace Fenholt.Units;

/// <summary>Starts the work to which the engineer has been sent.</summary>
public sealed class EngineerIdleState : MeleeIdleState
{
    public required EngineerBuildState buildState;
    public required EngineerCryptDoorBreakState cryptState;

    public override State? RunCurrentState() => FindWork() ?? base.RunCurrentState();

    State? FindWork()
    {
        // Until the zone is within spot, null keeps the base state running.
        if (!IsFree || recruit.WorkZone is not { } place || !spot.Holds(place)) return null;
        return place switch
        {
            CryptInteractionZone => TrySetWork(place, cryptState, this),
            IBuildZone => TrySetWork(place, buildState, this),
            _ => null,
        };
    }
}
