namespace Fenholt.Units;

/// <summary>Works on a heap part by part until it is gone or an enemy comes.</summary>
public abstract class HeapState : WorkState
{
    public SpotRange _greatSpot = null!;

    FarmResources? _heap;
    double _worksFrom;

    /// <summary>The part of the heap on which the unit works.</summary>
    protected GatherRes? GatherResource { get; private set; }

    /// <summary>The least seconds between the end of one part and the work on the next.</summary>
    protected virtual float RestTime => 0.2f;

    /// <summary>How far it stands from the part on which it works.</summary>
    protected virtual float Distance => 0;

    public override void RunOnStart()
    {
        base.RunOnStart();
        _heap = recruit.WorkZone?.Get<FarmResources>();
    }

    public override State? RunCurrentState()
    {
        if (recruit.Occupied || _greatSpot.Contains<Enemy>() || _heap is not { IsActiveAndEnabled: true }) return idleState;
        if (GatherResource is not { IsActiveAndEnabled: true })
            return GoToNextPart(_heap) || WaitsForPart && _heap.resources.Exists(static part => part.IsActiveAndEnabled) ? this : idleState;
        if (!Stands || World.Time.Now < _worksFrom) return this;
        recruit.Movement.RotateTowards(GatherResource.Position);
        Work(GatherResource);
        return this;
    }

    /// <summary>Waits at a heap where all parts are taken, in case one becomes free.</summary>
    protected virtual bool WaitsForPart => false;

    /// <summary>Called every frame while a part is in reach.</summary>
    protected abstract void Work(GatherRes part);
    protected abstract void Rest();

    protected void AddProgress(GatherRes part, float work) => part.AddProgress(work * ((WorkerUnit)recruit).WorkSpeed);

    protected override void Stop()
    {
        if (GatherResource is not null) GatherResource.Occupied = false;
        (GatherResource, _heap) = (null, null);
        Rest();
        base.Stop();
    }

    bool GoToNextPart(FarmResources heap)
    {
        Rest();
        GatherResource = heap.FindFree();
        if (GatherResource is null) return false;
        GatherResource.Occupied = true;
        var side = recruit.Position.X < GatherResource.Position.X ? -1 : 1;
        recruit.SetDestination(GatherResource.Position + new Vector3(side * Distance, 0, 0));
        _worksFrom = World.Time.Now + RestTime;
        return true;
    }
}
