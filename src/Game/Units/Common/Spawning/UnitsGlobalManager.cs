/*
 * Runs the unit part of the level start and owns the spawner, the pool and the daily woodcutter.
 * Injection enters it in the init order, and PerformInit then hands out the services, restores
 * saved units and lets the woodcutter come. EraseUnit is the way out for a single unit.
 */
namespace Fenholt.Units;

/// <summary>Creates the settlement's saved units and new ones, and removes units.</summary>
public sealed class UnitsGlobalManager : Component, IOrderedInitializable
{
    public UnitsSpawner spawner { get; set; } = new();
    public EveryDayWoodcutter everyDayWoodcutter = new();

    Container _container = null!;
    UserDataAccessService _dataAcessService = null!;
    GameManager _gameManager = null!;

    public UnitsPool pool { get; } = new();
    public InitOrder initOrder => InitOrder.UnitsGlobalManager;

    [Inject]
    public void Construct(GlobalInitSystems globalInitSys, Container container, UserDataAccessService dataAcessService, GameManager gameManager)
    {
        (_container, _dataAcessService, _gameManager) = (container, dataAcessService, gameManager);
        globalInitSys.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        spawner.Init(_container, start.Map, pool, _dataAcessService);
        everyDayWoodcutter.Init(_container, _gameManager, spawner);
        // Saved units come before the woodcutter: his new record would otherwise be among those
        // read here, and he would be created twice.
        spawner.SpawnExistingUnits();
        if (start.Set.progress.curren_set_try is { } setTry) everyDayWoodcutter.trySpawnNewWoodcutter(setTry);
    }

    /// <summary>Removes a unit that becomes another one or leaves the settlement.</summary>
    public void EraseUnit(UnitObject unit)
    {
        unit.BelongTo(null);
        pool.RemoveUnit(unit);
        // Without its record gone, the unit would be created again at the next level start.
        unit.stateData?.EraseStateData();
        unit.Object.Destroy();
    }
}

public sealed class UnitsGlobalManagerInstaller(UnitsGlobalManager unitsGlobalManager) : Installer<UnitsGlobalManager>(unitsGlobalManager, isEager: true);
