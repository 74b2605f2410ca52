namespace Fenholt.Units;

/// <summary>Builds until the site is finished. A builder continues when the player returns to a saved day.</summary>
public abstract class BuildState : HammerState
{
    IBuildZone? _build;
    bool _isDone;
    GameManager _gameManager = null!;

    /// <summary>Null until the builder has arrived.</summary>
    protected IBuildZone? Site { get; private set; }

    /// <summary>Prefix of the log messages.</summary>
    protected abstract string LogName { get; }

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    public override void Init(IReadOnlyList<object?>? arguments)
    {
        if (arguments is null) return;
        if (arguments is not [_, string buildingID, ..]) Log.Error($"{LogName} init failed. Not enough arguments");
        else if (_gameManager.structures.Find(buildingID) is not { } building) Log.Error($"{LogName} init failed. buildingToConstruct is not found");
        // Attached at once, so that the work also counts if the rest of the day is skipped.
        else if ((_build = building.upgradesModule.buildZone)?.tryAttachWorker(End, (WorkerUnit)recruit) == true) Site = _build;
    }

    public override void RunOnStart()
    {
        // A builder that was restored from a save also needs a place at the site.
        if (_build?.zoneObject is InteractionZone saved) recruit.TakePlace(saved);
        _isDone = false;
        base.RunOnStart();
        _build ??= recruit.WorkZone as IBuildZone;
        if (changeStateArgsFunc is null) Log.Info("changeStateArgsFunc is null can't change args");
        if (_build is { buildingID.Length: > 0 })
            changeStateArgsFunc?.Invoke(DataStrings.UnitState.Headers.stateManager, [stateID, _build.buildingID, "building"], true);
        recruit.Movement.OnReachedDestination.AddListener(RotateTowardsBuild);
        if (Site is not null) Hammer(true);
    }

    public override State? RunCurrentState()
    {
        if (_isDone || recruit.Occupied || _build is not { available: true, zoneObject.IsActiveAndEnabled: true }) return idleState;
        if (!Stands || Site is not null) return this;
        if (!_build.tryAttachWorker(End, (WorkerUnit)recruit)) return idleState;
        Site = _build;
        Hammer(true);
        return this;
    }

    /// <summary>The saved work is cleared only here, not in Stop: the end of a scene must not end the work.</summary>
    public override void RunOnExit()
    {
        base.RunOnExit();
        ClearStateData();
    }

    protected override void Stop()
    {
        recruit.Movement.OnReachedDestination.RemoveListener(RotateTowardsBuild);
        Site?.detachWorker(End, (WorkerUnit)recruit);
        (_build, Site) = (null, null);
        base.Stop();
    }

    protected override void OnHammerHit() => _build?.ShakeScaffolds(0.01f, 0.25f, 0.15f, 50);

    void End() => _isDone = true;

    void RotateTowardsBuild() => recruit.Movement.RotateTowards((recruit.WorkZone ?? (Component)_gameManager.TownHallDefLine).Position);
}
