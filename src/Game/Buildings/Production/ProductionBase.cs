namespace Fenholt.Buildings;

/// <summary>
/// Makes tools while a woodcutter works inside, as many as the settlement can store. With a tool, and for some coins,
/// others learn its trade here.
/// </summary>
public partial class ProductionBase : Building
{
    const float LooksOutEvery = 0.3f;

    /// <summary>Enemies in here drive the worker out.</summary>
    public LightWeightSpotRange EnemySightSpot = null!;
    public BuildingWorkProgress currentProgress = null!;
    public ProdBaseAnimationController? animController;
    public ParticleSystem? beginProdVFX;

    /// <summary>What shows and sounds while somebody works.</summary>
    public List<SceneObject> workingEffects = [];
    public WorkInBaseInteractionZone interactionZone = null!;
    public List<ProductToMake> productsThatBuildingCanMake = [];
    public RecruitChanger? recruitChanger;
    public ToolCounter? productCounter;

    UnitObject? recruit;
    Action? UnitOnMonstersArriveAction;
    DelayedCall? enemySearchingProcess;

    public event Action<bool>? onProdStateChange;

    public ProductToMake? currentProductToMake { get; private set; }
    public ProdBuildingDataAccessor? BuildingData { get; private set; }
    public RecruitChanger? RecruitChanger => recruitChanger;
    public BuildingWorkProgress Progress => currentProgress;
    public bool HasRecruit => recruit.Alive();

    /// <summary>Somebody works.</summary>
    public bool IsActive { get; private set; }

    /// <summary>It has a worker, nothing is broken, and nobody comes to break it.</summary>
    internal bool CanWork => HasRecruit && state == State.Idle && !EnemySightSpot.CollidedWithObstacle;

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

    /// <summary>The tools of the map, once the building stands as it was.</summary>
    public virtual void AttachDataSources(InstrumentsForUnitsAccessor isntrumentsStorage)
    {
        if (productsThatBuildingCanMake.FirstOrDefault() is not { } product) return;
        currentProductToMake = product;
        product.Init(isntrumentsStorage);
        currentProgress.onTimerFinished += ProductCreated;
        SetProductionParameters(BuildingData?.progress ?? 0);
        if (recruitChanger is null) return;
        recruitChanger.Init(isntrumentsStorage, this);
        recruitChanger.RecruitChanged += ShowStock;
    }

    /// <param name="onMonstersArrive">Once the worker is back in the world and has to flee.</param>
    public bool tryAssignRecruit(UnitObject worker, Action onMonstersArrive)
    {
        if (HasRecruit) return false;
        (recruit, UnitOnMonstersArriveAction) = (worker, onMonstersArrive);
        enemySearchingProcess = Repeat(LooksOutEvery, LooksOutEvery, LookOut);
        return true;
    }

    /// <summary>Brings the worker back into the world: the player needs him elsewhere.</summary>
    public void ReleaseRecruit()
    {
        if (recruit is not { } worker) return;
        (recruit, UnitOnMonstersArriveAction) = (null, null);
        enemySearchingProcess?.Cancel();
        if (!worker.Alive()) return;
        worker.ChangeStateArgs(DataStrings.UnitState.Headers.stateManager, null, isBusy: false);
        worker.Object.SetActive(true);
    }

    public virtual void SwitchProductionMode(bool on)
    {
        if (on == IsActive) return;
        IsActive = on;
        beginProdVFX?.Play();
        foreach (var effect in workingEffects) effect.SetActive(on);
        animController?.Production(on);
        currentProgress.Object.SetActive(on);
        recruitChanger?.Object.SetActive(on);
        onProdStateChange?.Invoke(on);
        ShowStock();
    }

    /// <summary>Called in every frame while somebody works. Nothing is made that could not be stored.</summary>
    internal void Produce()
    {
        if (currentProductToMake is not { IsFull: false }) return;
        currentProgress.EvaluateProgress();
        BuildingData?.progress = currentProgress.Progress;
    }

    protected virtual void ShowStock()
    {
        if (currentProductToMake is not { } product) return;
        currentProgress.ShowProduced(product.CurrentCount);
        productCounter?.SetVariantToolCount(product.Type, product.CurrentCount, product.IsFull);
        recruitChanger?.CheckResources();
    }

    protected void SetProductionParameters(float progress)
    {
        if (currentProductToMake is not { } product) return;
        var name = $"{product.Type}".ToLowerInvariant();
        if (upgrades.GetCurrentUpgradeRequirements()?.production.Find(entry => entry.product_type == name) is { } plan)
            currentProgress.productionTime = plan.production_time;
        else
            EngineHelper.ColorLog($"Production configuration for product \"{product.Type}\" in building \"{buildingTypeID}\" level {level} not found");
        currentProgress.Init(product.CurrentCount, progress);
        ShowStock();
    }

    void ProductCreated()
    {
        currentProductToMake!.tryIncreaseProductCount();
        ShowStock();
    }

    // The site of its next level leaves the worker where he is; a ruin does not.
    void ApplyState(State state)
    {
        interactionZone.Object.SetActive(state == State.Idle);
        if (state == State.Destroyed) DriveOut();
    }

    void LookOut()
    {
        if (EnemySightSpot.CollidedWithObstacle) DriveOut();
    }

    void DriveOut()
    {
        var flee = UnitOnMonstersArriveAction;
        ReleaseRecruit();
        flee?.Invoke();
    }
}
