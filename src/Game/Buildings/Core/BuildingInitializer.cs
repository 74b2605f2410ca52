namespace Fenholt.Buildings;

/// <summary>Connects a building of the scene with its saved record when the level starts.</summary>
public sealed class BuildingInitializer : Component, IOrderedInitializable
{
    /// <summary>The id of the building on the map, which must be unique.</summary>
    public string structureID = "";

    /// <summary>The kind of building.</summary>
    public string structureConfigID = "";
    public required Building building;
    public BuildingActionsPanel? buildingActsPanel;

    /// <summary>The group of the defence line at this building.</summary>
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
        // A building without a record has no actions.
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
