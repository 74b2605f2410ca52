/*
 * Joins a unit to its type's config and its saved record, by one of two paths. A unit with
 * initIndependently registers itself on injection and is served by PerformInit, which looks up the
 * record by number. A unit made by UnitsSpawner receives its record and config through
 * CorrectInit. Both set the stats before the state, but only PerformInit enters the unit in the
 * pool.
 */
namespace Fenholt.Units;

/// <summary>
/// Gives a unit the values of its type and its own record. Units that the scene defines do this by themselves. For others, the code that creates them
/// calls CorrectInit.
/// </summary>
public sealed class FriendlyUnitInitializer : Component, IOrderedInitializable
{
    public string unitID = "";
    public string unitNumber = "";
    public required UnitObject unitToInitialize;
    public bool initIndependently;

    UserDataAccessService _dataAcessService = null!;
    UnitsGlobalManager _unitsManager = null!;
    GameEventBus _gameEventBus = null!;

    public InitOrder initOrder => InitOrder.Units;

    [Inject]
    public void Construct(UserDataAccessService dataAcessService, GlobalInitSystems globalInit, UnitsGlobalManager unitsManager, GameEventBus gameEventBus)
    {
        (_dataAcessService, _unitsManager, _gameEventBus) = (dataAcessService, unitsManager, gameEventBus);
        if (initIndependently) globalInit.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        var config = _dataAcessService.configs.GetUnitConfig(unitID);
        SetStats(config);
        if (int.TryParse(unitNumber, out var number))
        {
            var record = start.Map.units.initUnitStateData(unitID, number, out var isKnown);
            // A new record is filled from the unit as it stands in the scene, while a known one is
            // applied to the unit. A known record without a config is not applied.
            if (config is not null || !isKnown) unitToInitialize.InitState(record, config, _gameEventBus, fillDataWithCurrentState: !isKnown);
        }
        else Log.Error("Unit state data not found, can't init unit state");
        // Reached even when the number cannot be parsed. SpawnExistingUnits skips records whose
        // unit is in this pool.
        _unitsManager.pool.AddUnit(unitToInitialize);
    }

    public void CorrectInit(UnitStateDataAccessor unitStateData, UnitDataAccessor unitDataConfig)
    {
        unitNumber = unitStateData.unit_id;
        SetStats(unitDataConfig);
        unitToInitialize.InitState(unitStateData, unitDataConfig, _gameEventBus, fillDataWithCurrentState: false);
    }

    void SetStats(UnitDataAccessor? config)
    {
        if (config is not null) unitToInitialize.SetStats(config);
        else Log.Error($"Not found unit \"{unitID}\" config cannot set stats");
    }
}
