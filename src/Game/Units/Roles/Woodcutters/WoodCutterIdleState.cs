namespace Fenholt.Units;

/// <summary>
/// Changes its gear, and goes behind the walls at nightfall. While no enemy is in sight it
/// repairs damaged buildings nearby and works where it was sent.
/// </summary>
public sealed class WoodCutterIdleState : MeleeIdleState
{
    public required WoodCutterAnimationController anim;
    public required WoodCutterBuildState buildState;
    public required WoodCutterRepairState repairState;
    public required WoodCutterGatherState gatherState;
    public required WoodCutterClearBuryState buryState;
    public required WoodCutterWorkInBaseState workState;

    readonly List<BaseRepairZone> _repairs = [];
    bool _rests, _nightEvent;

    protected override void OnEnabled() => DayNightCycle.onNight += NoteNight;
    protected override void OnDisabled() => DayNightCycle.onNight -= NoteNight;

    public override void RunOnStart()
    {
        _rests = true;
        recruit.Stacking?.Sort();
        base.RunOnStart();
    }

    public override void RunOnExit() => _rests = false;

    public override State? RunCurrentState()
    {
        TakeGear();
        if (_nightEvent)
        {
            _nightEvent = false;
            if (!recruit.Occupied) return fleeState;
        }
        return FindWork() ?? base.RunCurrentState();
    }

    /// <summary>Gives up his work zone first, because he would only stand there: he does not work while an enemy is in sight.</summary>
    protected override State RunHome()
    {
        recruit.ClearWorkZone();
        return base.RunHome();
    }

    State? FindWork()
    {
        if (recruit.Occupied || greatSpot.Contains<Enemy>()) return null;
        spot.CollectAll(_repairs);
        foreach (var damaged in _repairs)
            if (MayRepair(damaged))
                return TrySetWork(damaged, repairState, this);
        if (!IsFree || recruit.WorkZone is not { } place || !spot.Holds(place)) return null;
        return place switch
        {
            IBuildZone => TrySetWork(place, buildState, this),
            WorkInBaseInteractionZone => TrySetWork(place, workState, this),
            ClearBuryInteractionZone => TrySetWork(place, buryState, this),
            AcornInteractionZone => TrySetWork(place, gatherState, this),
            _ => null,
        };
    }

    // Guards may repair, but a woodcutter that was sent elsewhere may not.
    bool MayRepair(BaseRepairZone zone) => zone is { needToRepair: true, repairIsAllowed: true }
        && (recruit.WorkZone == zone || recruit.WorkZone is null or DefenceStackInteractionZone && zone.Interact(recruit));

    void TakeGear()
    {
        if (recruit.DefendingWalls || greatSpot.Contains<Enemy>())
        {
            anim.EquipForFight();
            return;
        }
        anim.RemoveHelmetAnim();
        anim.EquipHammerAnim();
        anim.EquipPantsAnim();
    }

    // A newcomer that sits by the fire must not run to the wall when it is woken later.
    void NoteNight() => _nightEvent |= _rests && recruit.Enabled;
}
