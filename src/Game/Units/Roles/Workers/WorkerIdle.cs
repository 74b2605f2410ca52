namespace Fenholt.Units;

/// <summary>Takes up the work to which it has been sent.</summary>
public sealed class WorkerIdle : MeleeIdleState
{
    public WorkerBuild buildState = null!;
    public WorkerGather gatherState = null!;
    public WorkerClearTrashState clearState = null!;
    public WorkerFarmState farmState = null!;

    public override State? RunCurrentState() => FindWork() ?? base.RunCurrentState();

    State? FindWork()
    {
        if (!IsFree || recruit.interactionZone is not { } place || !spot.Holds(place)) return null;
        return place switch
        {
            IBuildZone => TrySetWork(place, buildState, this),
            AcornInteractionZone => TrySetWork(place, gatherState, this),
            TrashInteractionZone => TrySetWork(place, clearState, this),
            FarmInteractionZone => TrySetWork(place, farmState, this),
            _ => null,
        };
    }
}
