namespace Fenholt.Units;

// Only this file changes the unit's keeper and job.
partial class UnitObject
{
    public IKeeper? Keeper { get; private set; }
    public Job? Job { get; private set; }

    /// <summary>Its current or last defence line. Null once it has joined the squad.</summary>
    public RecruitsStacking? CurrentRecruitStacking { get; private set; }

    /// <summary>Belongs to the hero's squad.</summary>
    public virtual bool Occupied => Keeper is RecruitmentSystem;
    public bool DefendingWalls => Keeper is RecruitsStacking;
    public bool OnBase => Keeper is IPost;
    public bool OnBonfire => Keeper is Bonfire;
    public bool IgnoreDefenceWallsCall => OnBase;
    public RecruitsStacking? Stacking => Keeper as RecruitsStacking;

    /// <summary>Whether the unit is on its way to a work zone, without a place there yet.</summary>
    public bool WaitForOrder => Job is { Place: null } && !DefendingWalls;
    public bool OrderedToStay => WorkZone is DefenceStackInteractionZone;
    public InteractionZone? WorkZone => Job?.Zone;
    public bool HasWorkZone => WorkZone.Alive();

    /// <summary>Whether the unit builds or repairs, or is on its way there.</summary>
    public bool IsBuilder => WorkZone is IBuildZone or BaseRepairZone;
    public StayPoint? GetStayPoint => Job?.Place;

    /// <summary>The previous keeper releases it first.</summary>
    public void BelongTo(IKeeper? keeper)
    {
        if (Keeper == keeper) return;
        var before = Keeper;
        Keeper = null;
        before?.LetGo(this);
        Keeper = keeper;
        if (keeper is RecruitsStacking or RecruitmentSystem) CurrentRecruitStacking = Stacking;
    }

    /// <summary>Replaces the previous order, and ends a rest at the bonfire.</summary>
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
