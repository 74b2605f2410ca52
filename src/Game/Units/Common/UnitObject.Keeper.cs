namespace Fenholt.Units;

// Which group the unit belongs to, and its work. Other code changes them only through these methods.
partial class UnitObject
{
    public IKeeper? Keeper { get; private set; }
    public Job? Job { get; private set; }

    /// <summary>The line that it defends or defended last. Null once it has joined the hero's squad.</summary>
    public RecruitsStacking? CurrentRecruitStacking { get; private set; }

    /// <summary>Belongs to the hero's squad.</summary>
    public virtual bool Occupied => Keeper is RecruitmentSystem;
    public bool DefendingWalls => Keeper is RecruitsStacking;
    public bool OnBase => Keeper is IPost;
    public bool OnBonfire => Keeper is Bonfire;
    public bool IgnoreDefenceWallsCall => OnBase;
    public RecruitsStacking? Stacking => Keeper as RecruitsStacking;

    /// <summary>On its way to a work zone, without a place there yet.</summary>
    public bool WaitForOrder => Job is { Place: null } && !DefendingWalls;
    public bool OrderedToStay => WorkZone is DefenceStackInteractionZone;
    public InteractionZone? WorkZone => Job?.Zone;
    public bool HasWorkZone => WorkZone.Alive();

    /// <summary>It builds or repairs, or is on its way to do so.</summary>
    public bool IsBuilder => WorkZone is IBuildZone or BaseRepairZone;
    public StayPoint? GetStayPoint => Job?.Place;

    /// <summary>Moves the unit to another group. The previous one lets it go first.</summary>
    public void BelongTo(IKeeper? keeper)
    {
        if (Keeper == keeper) return;
        var before = Keeper;
        Keeper = null;
        before?.LetGo(this);
        Keeper = keeper;
        if (keeper is RecruitsStacking or RecruitmentSystem) CurrentRecruitStacking = Stacking;
    }

    /// <summary>Replaces the unit's work, and ends its rest by the bonfire.</summary>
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

    /// <summary>Ends the unit's work and frees its place there.</summary>
    public void ClearWorkZone()
    {
        var job = Job;
        Job = null;
        if (job?.Place is not { } place) return;
        place.Free();
        job.Zone.RemoveRecruit();
    }
}
