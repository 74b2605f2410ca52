namespace Fenholt.Buildings;

/// <summary>Begins the first construction.</summary>
public class BuildBut : PricedBut
{
    protected StructuresOnMapManger? structuresDataManager { get; private set; }

    /// <summary>Nobody may pay for what could not begin.</summary>
    protected virtual bool CanPerform => structuresDataManager is not null && building.CanUpgrade(structuresDataManager);

    [Inject]
    void Construct(UserDataAccessService dataAccessor) =>
        structuresDataManager = dataAccessor.GetMapData(dataAccessor.progress.current_active_map)?.structures;

    public override void Init()
    {
        base.Init();
        building.onLevelChanged.AddListener(UpdatePrice);
        UpdatePrice(building.level);
        onShowRequest += () => SetActive(CanPerform);
    }

    public override void ButtonClick()
    {
        if (!on || !active) return;
        base.ButtonClick();
        if (price is null) Log.Error("Cant start construction building because cost is not initialized");
        else if (!CanPerform) Refuse();
        else if (TryPay()) PerformBuy();
    }

    protected virtual void PerformBuy() => building.StartUpgrade();

    void UpdatePrice(int level) => SetPriceOf(building.upgradesModule.GetCurrentUpgradeRequirements());
}

/// <summary>Has a ruin rebuilt as it was.</summary>
public sealed class RestoreDestroyedBuildBut : BuildBut
{
    protected override bool CanPerform => building.state == Building.State.Destroyed;

    protected override void PerformBuy() => building.ReconstructDestroyedBuildingUnsafe();
}
