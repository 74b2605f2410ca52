namespace Fenholt.Buildings;

/// <summary>Makes room for more units.</summary>
public sealed class TentBase : Building
{
    UserDataAccessService _dataAcessService = null!;
    GameMapDataAccessor? _mapData;
    int _counted;

    [Inject]
    public void Construct(UserDataAccessService dataAcessService) => _dataAcessService = dataAcessService;

    public override void InitLocalState(
        UserStructureDataAccessor structureData, StructureConfigDataAccessor structureConfig, string buildingID, string buildingTypeID)
    {
        base.InitLocalState(structureData, structureConfig, buildingID, buildingTypeID);
        _mapData = _dataAcessService.GetMapData(_dataAcessService.progress.current_active_map);
        _counted = level;
        onLevelChanged.AddListener(AddUnitCount);
    }

    public void AddUnitCount(int level)
    {
        // A ruin that is rebuilt has had its room before.
        if (level < _counted) return;
        _counted = level + 1;
        if (upgrades.GetCurrentUpgradeRequirements() is { } stats) _mapData?.units.IncreaseUnitMaxCount(stats.additional_units);
    }
}
