namespace Fenholt.Units;

// To whom it belongs and what it has been told to do. All else only asks.
partial class UnitObject
{
    public IKeeper? Keeper { get; private set; }
    public Job? Job { get; private set; }

    /// <summary>The line that it holds or held last; none since the hero has taken it away from there.</summary>
    public RecruitsStacking? CurrentRecruitStacking { get; private set; }

    /// <summary>Belongs to the hero's squad.</summary>
    public virtual bool Occupied => Keeper is RecruitmentSystem;
    public bool DefendingWalls => Keeper is RecruitsStacking;
    public bool OnBase => Keeper is IPost;
    public bool OnBonfire => Keeper is Bonfire;
    public bool IgnoreDefenceWallsCall => OnBase;
    public RecruitsStacking? Stacking => Keeper as RecruitsStacking;

    /// <summary>On its way to a work zone, which may take it.</summary>
    public bool WaitForOrder => Job is { Place: null } && !DefendingWalls;
    public bool OrderedToStay => WorkZone is DefenceStackInteractionZone;
    public InteractionZone? WorkZone => Job?.Zone;
    public bool HasWorkZone => WorkZone.Alive();

    /// <summary>It builds or mends, or is on its way to do so.</summary>
    public bool IsBuilder => WorkZone is IBuildZone or BaseRepairZone;
    public StayPoint? GetStayPoint => Job?.Place;

    /// <summary>Whoever has had it lets it go first.</summary>
    public void BelongTo(IKeeper? keeper)
    {
        if (Keeper == keeper) return;
        var before = Keeper;
        Keeper = null;
        before?.LetGo(this);
        Keeper = keeper;
        if (keeper is RecruitsStacking or RecruitmentSystem) CurrentRecruitStacking = Stacking;
    }

    /// <summary>A new order ends the one before, and every rest.</summary>
    public void SetWorkZone(InteractionZone zone)
    {
        ClearWorkZone();
        if (OnBonfire) BelongTo(null);
        Job = new Job(zone);
    }

    /// <summary>Takes the first free place of a work zone, and goes there.</summary>
    public bool TakePlace(InteractionZone zone)
    {
        if (Array.Find(zone.stayPoints, static point => !point.Occupied) is not { } free) return false;
        SetWorkZone(zone);
        Job = new Job(zone, free);
        free.Occupie();
        zone.AddRecruit();
        SetDestination(free.Transform);
        return true;
    }

    /// <summary>Its place there is free for others.</summary>
    public void ClearWorkZone()
    {
        var job = Job;
        Job = null;
        if (job?.Place is not { } place) return;
        place.Free();
        job.Zone.RemoveRecruit();
    }
}
