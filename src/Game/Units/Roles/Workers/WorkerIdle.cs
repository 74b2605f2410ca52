namespace Fenholt.Units;

/// <summary>Starts the work to which the worker has been sent.</summary>
public class WorkerIdle : MeleeIdleState
{
    public required State buildState;
    public required State gatherState;
    public required State clearState;

    /// <summary>Null when the unit cannot tend a grove.</summary>
    public State? farmState;
    public required State merchState;

    public override State? RunCurrentState() => FindWork() ?? base.RunCurrentState();

    State? FindWork()
    {
        // A farm worker needs no order to tend a grove.
        if (farmState is not null && recruit is { Occupied: false, DefendingWalls: false, HasWorkZone: false }
            && spot.Get<FarmInteractionZone>(out var grove) && grove.FreeStayPoints > 0 && !grove.acornFarm.CheckIfFull() && !greatSpot.Contains<Enemy>())
            return TrySetWork(grove, farmState, this);
        if (!IsFree || recruit.WorkZone is not { } place || !spot.Holds(place)) return null;
        return place switch
        {
            IBuildZone => TrySetWork(place, buildState, this),
            AcornInteractionZone => TrySetWork(place, gatherState, this),
            TrashInteractionZone => TrySetWork(place, clearState, this),
            FarmInteractionZone when farmState is not null => TrySetWork(place, farmState, this),
            ArcheryEquipInteractionZone => TrySetWork(place, merchState, this),
            _ => null,
        };
    }
}
