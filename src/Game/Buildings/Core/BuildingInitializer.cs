namespace Fenholt.Buildings;

/// <summary>Ties a building of the scene to its saved record when the level starts.</summary>
public sealed class BuildingInitializer : Component, IOrderedInitializable
{
    /// <summary>The building on the map; no other may have it.</summary>
    public string structureID = "";

    /// <summary>What kind of building it is.</summary>
    public string structureConfigID = "";
    public required Building building;
    public BuildingActionsPanel? buildingActsPanel;

    /// <summary>Of the defence line that stands by this building.</summary>
    public RecruitsStacking? recruitStacking;
    public StructureType structureInitType;

    UserDataAccessService _userDataAccessService = null!;

    public InitOrder initOrder => InitOrder.Buildings;

    [Inject]
    public void Construct(UserDataAccessService userDataAcess, GlobalInitSystems globalInit)
    {
        _userDataAccessService = userDataAcess;
        globalInit.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        InitializeBuilding(start.Map);
        // Without its record the building offers nothing.
        if (building.buildingData is not null) buildingActsPanel?.Init();
    }

    public void InitializeBuilding(GameMapDataAccessor mapData)
    {
        if (_userDataAccessService.configs.GetStrucutureConfig(structureConfigID) is not { } config)
        {
            Log.Error($"Config for structureId \"{structureConfigID}\" not found. Initialization failed");
            return;
        }
        var record = mapData.structures.findStructureByID(structureID)
            ?? mapData.structures.initNewSructureData(config, structureID, structureConfigID, building.Position.X, structureInitType);
        building.InitLocalState(record, config, structureID, structureConfigID);
        recruitStacking?.SetAttachTargetId(structureID);
        (building as ProductionBase)?.AttachDataSources(mapData.intstruments_for_units);
    }
}
