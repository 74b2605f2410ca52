namespace Fenholt.Units;

/// <summary>Takes up the work to which it has been sent.</summary>
public sealed class WorkerIdle : MeleeIdleState
{
    public WorkerBuild buildState = null!;
    public WorkerGather gatherState = null!;
    public WorkerClearTrashState clearState = null!;
    public WorkerFarmState farmState = null!;
    public WorkerMerch merchState = null!;

    FarmInteractionZone? _grove;

    /// <summary>Nobody has to tell a farm worker what a grove is for.</summary>
    bool TendsByItself => spot.Get(out _grove) && _grove.FreeStayPoints > 0 && !_grove.acornFarm.CheckIfFull() && !greatSpot.Contains<Enemy>();

    public override State? RunCurrentState() => FindWork() ?? base.RunCurrentState();

    State? FindWork()
    {
        if (recruit is { Occupied: false, DefendingWalls: false, HasWorkZone: false } && TendsByItself) return TrySetWork(_grove!, farmState, this);
        if (!IsFree || recruit.interactionZone is not { } place || !spot.Holds(place)) return null;
        return place switch
        {
            IBuildZone => TrySetWork(place, buildState, this),
            AcornInteractionZone => TrySetWork(place, gatherState, this),
            TrashInteractionZone => TrySetWork(place, clearState, this),
            FarmInteractionZone => TrySetWork(place, farmState, this),
            ArcheryEquipInteractionZone => TrySetWork(place, merchState, this),
            _ => null,
        };
    }
}
