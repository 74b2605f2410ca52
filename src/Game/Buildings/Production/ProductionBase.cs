namespace Fenholt.Buildings;

/// <summary>
/// Makes things while a woodcutter works inside, as many as the settlement can store. With a tool, and for some coins,
/// others learn its trade here.
/// </summary>
public partial class ProductionBase : Building
{
    const float LooksOutEvery = 0.3f;

    /// <summary>Enemies in here drive the workers out.</summary>
    public LightWeightSpotRange EnemySightSpot = null!;
    public BuildingWorkProgress Progress { get; set; } = null!;
    public ProdBaseAnimationController? animController;
    public ParticleSystem? beginProdVFX;

    /// <summary>What shows and sounds while somebody works.</summary>
    public List<SceneObject> workingEffects = [];
    public WorkInBaseInteractionZone interactionZone = null!;
    public List<ProductToMake> productsThatBuildingCanMake = [];
    public RecruitChanger? RecruitChanger { get; set; }
    public ToolCounter? productCounter;

    readonly List<(UnitObject Unit, Action Flee)> _workers = [];

    InstrumentsForUnitsAccessor? _stock;
    DelayedCall? enemySearchingProcess;

    public event Action<bool>? onProdStateChange;

    /// <summary>Something was finished, taken or used.</summary>
    public event Action? onStockChange;

    public ProductToMake? currentProductToMake { get; private set; }
    public ProdBuildingDataAccessor? BuildingData { get; private set; }
    public bool HasRecruit => WorkersInside > 0;
    public bool HasRoomForRecruit => WorkersInside < interactionZone.maxRecruits;

    /// <summary>Somebody works.</summary>
    public bool IsActive { get; private set; }

    /// <summary>It has a worker, nothing is broken, and nobody comes to break it.</summary>
    internal bool CanWork => HasRecruit && state == State.Idle && !EnemySightSpot.CollidedWithObstacle;

    /// <summary>There is no room for another piece.</summary>
    internal bool IsStoreFull => currentProductToMake is { IsFull: true };

    internal int WorkersInside
    {
        get
        {
            var inside = 0;
            foreach (var (unit, _) in _workers)
                if (unit.Alive())
                    inside++;
            return inside;
        }
    }

    /// <summary>Everything that the player could have made here.</summary>
    protected virtual IEnumerable<InstrumentForUnit> Products => productsThatBuildingCanMake.Take(1).Select(static product => product.Type);

    public override void InitLocalState(
        UserStructureDataAccessor structureData, StructureConfigDataAccessor structureConfig, string buildingID, string buildingTypeID)
    {
        BuildingData = structureData as ProdBuildingDataAccessor;
        base.InitLocalState(structureData, structureConfig, buildingID, buildingTypeID);
        interactionZone.Init(this);
        onStateChanged.AddListener(ApplyState);
        onLevelChanged.AddListener(_ => SetProductionParameters(Progress.Progress));
        ApplyState(state);
    }

    internal bool Houses(UnitObject unit) => _workers.Exists(worker => worker.Unit == unit);

    /// <summary>The stock of the map, once the building stands as it was.</summary>
    public virtual void AttachDataSources(InstrumentsForUnitsAccessor isntrumentsStorage)
    {
        if (productsThatBuildingCanMake.FirstOrDefault() is not { } product) return;
        (currentProductToMake, _stock) = (product, isntrumentsStorage);
        product.Init(isntrumentsStorage);
        RecruitChanger?.Init(this);
        foreach (var type in Products) isntrumentsStorage.AddOnChangeListener(StockChanged, type);
        foreach (var progress in Object.GetAllBelow<BuildingWorkProgress>(includeInactive: true)) progress.onTimerFinished += ProductCreated;
        SetProductionParameters(BuildingData?.progress ?? 0);
    }

    /// <summary>Where it is being built on there is other work for him.</summary>
    /// <param name="onMonstersArrive">Once the worker is back in the world and has to flee.</param>
    public bool tryAssignRecruit(UnitObject worker, Action onMonstersArrive)
    {
        if (state != State.Idle) upgradesModule.buildZone?.Interact(worker);
        if (state != State.Idle) return false;
        if (!HasRoomForRecruit)
        {
            Log.Warning("Second unit assigned to prod base?");
            return false;
        }
        _workers.Add((worker, onMonstersArrive));
        enemySearchingProcess?.Cancel();
        enemySearchingProcess = Repeat(LooksOutEvery, LooksOutEvery, LookOut);
        return true;
    }

    /// <summary>Brings the workers back into the world: the player needs them elsewhere.</summary>
    public void ReleaseRecruit()
    {
        enemySearchingProcess?.Cancel();
        (UnitObject Unit, Action)[] leaving = [.. _workers];
        _workers.Clear();
        foreach (var (worker, _) in leaving)
        {
            if (!worker.Alive()) continue;
            worker.ChangeStateArgs(DataStrings.UnitState.Headers.stateManager, null, isBusy: false);
            worker.Object.SetActive(true);
        }
    }

    public virtual void SwitchProductionMode(bool on)
    {
        if (on == IsActive) return;
        IsActive = on;
        beginProdVFX?.Play();
        foreach (var effect in workingEffects) effect.SetActive(on);
        animController?.Production(on);
        Progress.Object.SetActive(on);
        RecruitChanger?.Object.SetActive(on);
        onProdStateChange?.Invoke(on);
        ShowStock();
    }

    public int InStock(InstrumentForUnit type) => _stock?.GetResourceAmount(type) ?? 0;

    /// <summary>Takes one out of the stock.</summary>
    public bool TryTake(InstrumentForUnit type) => InStock(type) > 0 && _stock!.RemoveInstrumentAmount(type, 1);
    public bool TryTake() => currentProductToMake is { } product && TryTake(product.Type);

    /// <summary>As long as the balance table says.</summary>
    internal void RestoreProductionTime() => SetProductionParameters(Progress.Progress);

    /// <summary>Called in every frame while somebody works. Nothing is made that could not be stored.</summary>
    internal void Produce()
    {
        if (currentProductToMake is not { IsFull: false }) return;
        Progress.EvaluateProgress();
        BuildingData?.progress = Progress.Progress;
    }

    protected override void OnDestroyed()
    {
        // The stock outlives the level.
        foreach (var type in Products) _stock?.RemoveOnChangeListener(StockChanged, type);
        base.OnDestroyed();
    }

    protected virtual void ShowStock()
    {
        if (currentProductToMake is not { } product) return;
        Progress.ShowProduced(product.CurrentCount);
        productCounter?.SetVariantToolCount(product.Type, product.CurrentCount, product.IsFull);
        RecruitChanger?.CheckResources();
        onStockChange?.Invoke();
    }

    protected void SetProductionParameters(float progress)
    {
        if (currentProductToMake is not { } product) return;
        var name = $"{product.Type}".ToLowerInvariant();
        var plans = upgradesModule.GetCurrentUpgradeRequirements()?.production ?? [];
        // What the table says nothing about takes as long as the first thing that is made here.
        if ((plans.Find(entry => entry.product_type == name) ?? plans.FirstOrDefault()) is { } plan)
            Progress.TimeToProduce = plan.production_time;
        else
            EngineHelper.ColorLog($"Production configuration for product \"{product.Type}\" in building \"{buildingTypeID}\" level {level} not found");
        Progress.Init(product.CurrentCount, progress);
        ShowStock();
    }

    void StockChanged(int count) => ShowStock();
    void ProductCreated() => currentProductToMake!.tryIncreaseProductCount();

    void ApplyState(State state)
    {
        interactionZone.Object.SetActive(state == State.Idle);
        if (state == State.Idle)
        {
            CallHandsIn();
            return;
        }
        if (state == State.Destroyed || EnemySightSpot.CollidedWithObstacle)
        {
            DriveOut();
            return;
        }
        if (!HasRecruit) return;
        // Nobody could call them out of a site, which needs their hands.
        Hands.AddRange(_workers.Select(static worker => worker.Unit).Where(static unit => unit.Alive()));
        ReleaseRecruit();
        foreach (var unit in Hands) upgradesModule.buildZone?.Interact(unit);
    }

    void CallHandsIn()
    {
        foreach (var unit in DismissHands())
        {
            unit.SetWorkZone(interactionZone);
            unit.SetDestination(interactionZone.Position);
        }
    }

    void LookOut()
    {
        if (EnemySightSpot.CollidedWithObstacle) DriveOut();
    }

    void DriveOut()
    {
        Action[] flights = [.. _workers.Where(static worker => worker.Unit.Alive()).Select(static worker => worker.Flee)];
        ReleaseRecruit();
        foreach (var flee in flights) flee();
    }
}
