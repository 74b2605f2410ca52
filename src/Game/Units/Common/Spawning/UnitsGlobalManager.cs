namespace Fenholt.Units;

/// <summary>Brings the settlement's units into the level, makes new ones and takes away whom nobody needs any more.</summary>
public sealed class UnitsGlobalManager : Component, IOrderedInitializable
{
    public UnitsSpawner _unitsSpawner = new();
    public EveryDayWoodcutter everyDayWoodcutter = new();

    readonly InitOrderByType initOrderByType = new(InitOrder.UnitsGlobalManager);
    Container _container = null!;
    UserDataAccessService _dataAcessService = null!;
    GameManager _gameManager = null!;

    public UnitsPool pool { get; } = new();
    public UnitsSpawner spawner => _unitsSpawner;
    public int initOrder => initOrderByType.order;

    [Inject]
    public void Construct(GlobalInitSystems globalInitSys, Container container, UserDataAccessService dataAcessService, GameManager gameManager)
    {
        (_container, _dataAcessService, _gameManager) = (container, dataAcessService, gameManager);
        globalInitSys.order.AddToInitOrder(this);
    }

    public void PerformInit(IReadOnlyDictionary<string, object?> initializeArgs)
    {
        var map = initializeArgs.GetValueOrDefault(nameof(LevelConfigArgs.Map)) as GameMapDataAccessor;
        _unitsSpawner.Init(_container, map, pool, _dataAcessService);
        everyDayWoodcutter.Init(_container, _gameManager, _unitsSpawner);
        if (initializeArgs.GetValueOrDefault(nameof(LevelConfigArgs.Set)) is not SetDataAccessor set)
            throw new InvalidOperationException("SetData in global init manager is null is Units globala manager init failed");
        _unitsSpawner.SpawnExistingUnits();
        if (set.progress.curren_set_try is { } setTry) everyDayWoodcutter.trySpawnNewWoodcutter(setTry);
    }

    /// <summary>For a unit that becomes another one or leaves the settlement.</summary>
    public void EraseUnit(UnitObject unit)
    {
        unit.stateData?.EraseStateData();
        unit.Object.Destroy();
    }
}

public sealed class UnitsGlobalManagerInstaller : Installer
{
    public required UnitsGlobalManager unitsGlobalManager;

    public override void InstallBindings() => Bindings.Bind(unitsGlobalManager).Eagerly();
}
