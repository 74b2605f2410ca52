/*
 * Holds the work states of the workers: building, gathering, clearing trash and keeping a stall.
 * RunOnStart resets a state, RunCurrentState returns the state itself to go on or idleState to
 * give up, and Stop or Rest takes back animations and other changes. Events of the day only set a
 * flag, which the next run reads. The two heap states add their own animation and then call
 * DustyHeapState for the dust and the progress.
 */
namespace Fenholt.Practice;

/// <summary>Builds alone until the site is finished or night falls.</summary>
public sealed class WorkerBuildState : WorkState
{
    /// <summary>Percent per second.</summary>
    public required float buildPower;
    public required WorkerAnimationController anim;

    /// <summary>
    /// Set by onNight and cleared in RunOnStart, so a night that fell before this work began does
    /// not end it.
    /// </summary>
    bool _nightEvent;

    protected override void OnEnabled() => DayNightCycle.onNight += Remember;

    protected override void OnDisabled()
    {
        DayNightCycle.onNight -= Remember;
        base.OnDisabled();
    }

    public override void RunOnStart()
    {
        base.RunOnStart();
        _nightEvent = false;
    }

    public override State? RunCurrentState()
    {
        if (_nightEvent || recruit.Occupied) return idleState;
        // Another kind of zone, no zone, an unavailable one or one without a site fails the
        // pattern and sends the worker to idle.
        if (recruit.WorkZone is not BuildInteractionZone { available: true, site: { } site }) return idleState;
        // Until the worker stands in place the state goes on, but adds no progress.
        if (!Stands) return this;
        anim.Building(true);
        // Scaled by the frame time: a buildPower of 5 adds 0.1 percent in a frame of 0.02 seconds,
        // and 5 percent in a second at any frame rate.
        site.IncrementProgress(buildPower * World.Time.Delta);
        return this;
    }

    protected override void Stop()
    {
        anim.Building(false);
        base.Stop();
    }

    void Remember() => _nightEvent = true;
}

/// <summary>Removes a heap in a cloud of dust.</summary>
public abstract class DustyHeapState : HeapState
{
    public required float gatherPower;
    public required WorkerAnimationController anim;

    /// <summary>Has the animations "Gather_Start", "Gather_Loop" and "Gather_End".</summary>
    public required SpriteAnimator sAnimator;

    bool _startedGathering;

    protected override void Work(GatherRes part)
    {
        // Runs on the first call after a rest only. The loop follows when the start animation
        // completes; restarting it each time would never let it get that far.
        if (!_startedGathering) sAnimator.Play("Gather_Start")?.PlayToEnd().OnComplete(() => sAnimator.Play("Gather_Loop"));
        _startedGathering = true;
        AddProgress(part, gatherPower * World.Time.Delta);
    }

    protected override void Rest()
    {
        // Rest can come before any work was done, and the flag then keeps the closing animation
        // from playing without a beginning.
        if (_startedGathering) sAnimator.PlayAlways("Gather_End");
        _startedGathering = false;
    }
}

/// <summary>Gathers with bare hands.</summary>
public sealed class WorkerGatherState : DustyHeapState
{
    protected override float Distance => 0.8f;

    protected override void Work(GatherRes part)
    {
        anim.Gather(true);
        base.Work(part);
    }

    protected override void Rest()
    {
        anim.Gather(false);
        base.Rest();
    }
}

/// <summary>Shovels a heap away without a pause between its parts.</summary>
public sealed class WorkerClearTrashState : DustyHeapState
{
    protected override bool WaitsForPart => true;
    protected override float Distance => 1.5f;

    protected override void Work(GatherRes part)
    {
        anim.ClearTrash(true);
        anim.ShovelSwing();
        base.Work(part);
    }

    protected override void Rest()
    {
        anim.ClearTrash(false);
        anim.UnswingShovel();
        base.Rest();
    }
}

/// <summary>Stands behind a market stall until sunset. Other characters can pass through.</summary>
public sealed class WorkerMerchState : WorkState
{
    const int BehindStall = -5;

    public required Collider recruitCollider;

    ArcheryEquipInteractionZone? _stall;
    bool _isEvening;

    protected override void OnEnabled() => DayNightCycle.onSunset += Close;

    protected override void OnDisabled()
    {
        DayNightCycle.onSunset -= Close;
        base.OnDisabled();
    }

    public override void RunOnStart()
    {
        base.RunOnStart();
        (_isEvening, recruitCollider.Enabled) = (false, false);
        // Null if the zone is of another kind. The worker then still stands there until evening,
        // but activates nothing.
        _stall = recruit.WorkZone as ArcheryEquipInteractionZone;
    }

    public override State? RunCurrentState()
    {
        if (_isEvening || recruit.Occupied) return idleState;
        if (!Stands) return this;
        if (recruit.Sorting is { } sorting) (sorting.Layer, sorting.Order) = (SortingLayer.Ground, BehindStall);
        // Matches a missing stall as well as one whose workBase is already active, so activating
        // and turning happen only while the stall is inactive.
        if (_stall is not { workBase.Active: false }) return this;
        _stall.Activate();
        recruit.Movement.RotateRight();
        return this;
    }

    protected override void Stop()
    {
        // RunOnStart switched the collider off. It comes back only for a worker with health left,
        // and stays off at zero.
        recruitCollider.Enabled = recruit.Health > 0;
        recruit.Sorting?.Layer = SortingLayer.Units;
        recruit.DefaultVisibility();
        _stall?.Open(false);
        // Forgotten after closing, so that another Stop does not reach a stall this worker has
        // left.
        _stall = null;
        base.Stop();
    }

    void Close() => _isEvening = true;
}
