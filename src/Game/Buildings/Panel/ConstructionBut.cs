namespace Fenholt.Buildings;

/// <summary>Starts a construction after its price has been paid. Nothing is paid if the construction cannot start.</summary>
public abstract class ConstructionBut : PricedBut
{
    StructuresOnMapManger? _structuresDataManager;

    /// <summary>Whether there is a next level and the town meets its requirements.</summary>
    protected bool HasNextLevel => _structuresDataManager is not null && building.CanUpgrade(_structuresDataManager);
    protected virtual bool CanPerform => HasNextLevel;

    [Inject]
    void Construct(UserDataAccessService dataAccessor) =>
        _structuresDataManager = dataAccessor.CurrentMap?.structures;

    public override void Init()
    {
        base.Init();
        building.onLevelChanged.AddListener(_ => UpdatePrice());
        onShowRequest += () => SetActive(CanPerform);
        UpdatePrice();
    }

    public override void ButtonClick()
    {
        if (!on || !active) return;
        base.ButtonClick();
        if (price is null) Log.Error("Can't start construction of building because cost is not initialized");
        else if (!CanPerform) Refuse();
        else if (TryPay()) PerformBuy();
    }

    protected virtual void PerformBuy() => building.StartUpgrade();
    protected abstract void UpdatePrice();
}
