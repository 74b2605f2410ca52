namespace Fenholt.Buildings;

/// <summary>Begins the next level of a building that is whole.</summary>
public sealed class UpgradeBut : PricedBut
{
    StructuresOnMapManger? _structuresDataManager;

    bool CanPerform => building.integrity.hpPercent >= 1 && _structuresDataManager is not null && building.CanUpgrade(_structuresDataManager);

    [Inject]
    void Construct(UserDataAccessService dataAccessor) =>
        _structuresDataManager = dataAccessor.GetMapData(dataAccessor.progress.current_active_map)?.structures;

    public override void Init()
    {
        base.Init();
        building.onLevelChanged.AddListener(_ => UpdatePrice());
        building.integrity.onHealthChange += (_, _) => UpdateState();
        onShowRequest += () => SetActive(CanPerform);
        UpdatePrice();
    }

    public override void ButtonClick()
    {
        if (!on || !active) return;
        base.ButtonClick();
        if (!CanPerform) Refuse();
        else if (TryPay()) building.StartUpgrade();
    }

    void UpdatePrice()
    {
        SetPriceOf(building.upgradesModule.getNextLevelUpgradeRequirements());
        UpdateState();
    }

    void UpdateState()
    {
        SetActive(CanPerform);
        if (active) Show(permanent: false);
        else Hide(permanent: false);
    }
}
