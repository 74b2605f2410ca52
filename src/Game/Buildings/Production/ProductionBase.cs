namespace Fenholt.Buildings;

/// <summary>
/// Makes products while a woodcutter works inside, up to the amount that the settlement can store. Other units can learn its trade here, for a tool
/// and some coins.
/// </summary>
public partial class ProductionBase : Building
{
    const float LooksOutEvery = 0.3f;

    /// <summary>Enemies in this range drive the workers out.</summary>
    public LightWeightSpotRange EnemySightSpot = null!;
    public BuildingWorkProgress Progress { get; set; } = null!;
    public ProdBaseAnimationController? animController;
    public ParticleSystem? beginProdVFX;

    /// <summary>Objects that are active while a unit works.</summary>
    public List<SceneObject> workingEffects = [];
    public WorkInBaseInteractionZone interactionZone = null!;
    public List<ProductToMake> productsThatBuildingCanMake = [];
    public RecruitChanger? RecruitChanger { get; set; }
    public ToolCounter? productCounter;

    readonly List<(UnitObject Unit, Action Flee)> _workers = [];

    InstrumentsForUnitsAccessor? _stock;
    DelayedCall? enemySearchingProcess;

    public event Action<bool>? onProdStateChange;

    /// <summary>Raised when a product was finished, taken or used.</summary>
    public event Action? onStockChange;

    public ProductToMake? currentProductToMake { get; private set; }
    public ProdBuildingDataAccessor? BuildingData { get; private set; }
    public bool HasRecruit => WorkersInside > 0;
    public bool HasRoomForRecruit => WorkersInside < interactionZone.maxRecruits;

    /// <summary>Whether production is running.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Whether there is a worker, the building is undamaged, and no enemy is near.</summary>
    internal bool CanWork => HasRecruit && state == State.Idle && !EnemySightSpot.CollidedWithObstacle;

    /// <summary>Whether there is no room for another product.</summary>
    internal bool IsStoreFull => currentProductToMake is { IsFull: true };

    /// <summary>Workers that left to build or repair the building, and return to their work afterwards.</summary>
    internal List<UnitObject> Hands { get; } = [];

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

    /// <summary>Everything that can be made here, including products that are not chosen.</summary>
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

    /// <summary>Connects the building with the map's stock. Called after the building has been restored.</summary>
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

    /// <summary>Sends the worker to the site instead while the building is being built or repaired.</summary>
    /// <param name="onMonstersArrive">Called after an enemy has driven the worker out.</param>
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

    /// <summary>Sends the workers out, because the player needs them elsewhere.</summary>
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

    /// <summary>Takes one product out of the stock.</summary>
    public bool TryTake(InstrumentForUnit type) => InStock(type) > 0 && _stock!.RemoveInstrumentAmount(type, 1);
    public bool TryTake() => currentProductToMake is { } product && TryTake(product.Type);

    /// <summary>Resets the production time to the value of the balance table.</summary>
    internal void RestoreProductionTime() => SetProductionParameters(Progress.Progress);

    /// <summary>Called every frame while a unit works. Production stops while the store is full.</summary>
    internal void Produce()
    {
        if (currentProductToMake is not { IsFull: false }) return;
        Progress.EvaluateProgress();
        BuildingData?.progress = Progress.Progress;
    }

    protected override void OnDestroyed()
    {
        // The stock exists longer than the level.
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
        // A product without its own time uses that of the first product.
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
        // The workers move to the site, because the player could not call them out of the building during the construction.
        Hands.AddRange(_workers.Select(static worker => worker.Unit).Where(static unit => unit.Alive()));
        ReleaseRecruit();
        foreach (var unit in Hands) upgradesModule.buildZone?.Interact(unit);
    }

    void CallHandsIn()
    {
        // Skips workers that have been called away since the construction began.
        foreach (var unit in Hands.Where(unit => unit.Alive() && IsBuiltAt(unit.WorkZone)))
        {
            unit.SetWorkZone(interactionZone);
            unit.SetDestination(interactionZone.Position);
        }
        Hands.Clear();
    }

    bool IsBuiltAt(InteractionZone? place) =>
        place is BaseRepairZone repairs ? repairs.BaseToRepair == this : place is not null && place == upgradesModule.buildZone;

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
