/*
 * Raises the number of units on the map when the tent reaches a level, and adds spare beds once
 * the caravan and tent upgrade is there. Level changes arrive in AddUnitCount and the upgrade in
 * MoveCloser, so either may come first.
 */
namespace Fenholt.Buildings;

/// <summary>Makes room for more units.</summary>
public sealed class TentBase : Building
{
    UserDataAccessService _dataAcessService = null!;
    UpgradesManager _upgradesManager = null!;
    CaravanAndTentUpgrade? _guests;
    UnitsOnMapManageInstruments? _units;
    int _spareBeds;

    [Inject]
    public void Construct(UserDataAccessService dataAcessService, UpgradesManager upgradesManager) =>
        (_dataAcessService, _upgradesManager) = (dataAcessService, upgradesManager);

    public override void InitLocalState(
        UserStructureDataAccessor structureData, StructureConfigDataAccessor structureConfig, string buildingID, string buildingTypeID)
    {
        base.InitLocalState(structureData, structureConfig, buildingID, buildingTypeID);
        _units = _dataAcessService.CurrentMap?.units;
        onLevelChanged.AddListener(AddUnitCount);
        _guests = _upgradesManager.CheckForUpgrade<CaravanAndTentUpgrade>();
        _guests?.onUpgrade += MoveCloser;
    }

    protected override void OnDestroyed()
    {
        _guests?.onUpgrade -= MoveCloser;
        _units?.SpareBeds -= _spareBeds;
        base.OnDestroyed();
    }

    public void AddUnitCount(int level)
    {
        // The parameter is the index of the look and is not used. Building has raised the level
        // before this event, so the stats are those of the new level.
        if (upgradesModule.GetCurrentUpgradeRequirements() is { } stats) _units?.IncreaseUnitMaxCount(stats.additional_units);
        if (_guests is { isUpgraded: true }) MoveCloser();
    }

    void MoveCloser()
    {
        // An unbuilt tent adds no beds; AddUnitCount tries again when it is finished. A count
        // above 0 means that the beds were added already, and OnDestroyed takes off that same
        // number.
        if (level == 0 || _spareBeds > 0) return;
        _spareBeds = _guests!.AddedRecruitCount;
        _units?.SpareBeds += _spareBeds;
    }
}
