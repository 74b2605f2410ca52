/*
 * Turns unit types and saved records into units in the scene. Each way in first makes or finds an
 * object with a FriendlyUnitInitializer, then passes it with a record and config to the private
 * Init. Create returns null after logging the reason, and callers then skip that unit. The public
 * Init must run first, because it supplies the container, map, pool and configs; without a map no
 * unit is created.
 */
namespace Fenholt.Units;

public sealed record UnitToSpawn(string _unitTypeID, Template _unitTemplate);

/// <summary>Creates units by their types, with their records.</summary>
public sealed class UnitsSpawner
{
    const float StepAside = 1.2f;

    public UnitToSpawn[] unitsToSpawn = [];
    public Transform? pigsHierarchyParent;

    Container _container = null!;
    GameMapDataAccessor? _mapData;
    UnitsPool _pool = null!;
    UserDataAccessService _dataAcessService = null!;

    public void Init(Container container, GameMapDataAccessor? mapData, UnitsPool pool, UserDataAccessService dataAcessService) =>
        (_container, _mapData, _pool, _dataAcessService) = (container, mapData, pool, dataAcessService);

    public void SpawnExistingUnits()
    {
        if (_mapData is null) return;
        // Positions used so far in this pass. Three records at 4 end up at 4, 5.2 and 6.4, and the
        // new values are written into the records themselves.
        var taken = new HashSet<float>();
        // The copy keeps the loop valid if the set of records changes while units are being
        // created.
        foreach (var record in _mapData.units.getAll().Values.ToArray())
        {
            // The pool holds units that already stand in the scene. A type that cannot be created
            // is skipped too, but its record stays.
            if (_pool.isAlreadyExist(record.unit_id) || Create(record.unit_type) is not var (initializer, config)) continue;
            // Pigs that were hired together have one saved position.
            while (!taken.Add(record.x_pos)) record.x_pos += StepAside;
            Init(initializer, record, config);
        }
    }

    /// <summary>Creates a unit with a new record. Null if its type cannot be created.</summary>
    public UnitObject? CreateAndSpawnUnit(string unitTypeID, float xPos)
    {
        if (_mapData is null || Create(unitTypeID) is not var (initializer, config)) return null;
        // Made only after the object exists, so a failed creation leaves no record behind.
        var record = _mapData.units.initNewUnitStateData(unitTypeID, xPos, invokeRecruitChange: true);
        Init(initializer, record, config);
        var unit = initializer.unitToInitialize;
        unit.Position = unit.Position with { Y = GameManager.groundLevel };
        return unit;
    }

    /// <summary>Gives a unit that was created elsewhere the values of its type and a record, so that it is saved.</summary>
    public void Enlist(UnitObject unit)
    {
        // The config is looked up before a record is made, so a unit without an initializer or a
        // known type gets none.
        if (unit.Get<FriendlyUnitInitializer>() is not { } initializer || _dataAcessService.configs.GetUnitConfig(initializer.unitID) is not { } config) return;
        if (_mapData is null) return;
        Init(initializer, _mapData.units.initNewUnitStateData(initializer.unitID, unit.Position.X, invokeRecruitChange: true), config);
    }

    (FriendlyUnitInitializer, UnitDataAccessor)? Create(string type)
    {
        if (Array.Find(unitsToSpawn, entry => entry._unitTypeID == type) is not { } kind)
        {
            Log.Error($"There is no template for units of type \"{type}\"");
            return null;
        }
        if (_dataAcessService.configs.GetUnitConfig(type) is not { } config)
        {
            Log.Error($"UnitsGlobalManager.UnitsSpawner unit of type \"{type}\" config does not exist. Unit can't be initialized. Destroying unit instance");
            return null;
        }
        SceneObject unit;
        // A template that throws costs only its own unit, and the loop over saved records goes on.
        try { unit = _container.Create(kind._unitTemplate, parent: pigsHierarchyParent); }
        catch (Exception error)
        {
            Log.Error($"A unit of type \"{type}\" cannot be created: {error.Message}\n{error.StackTrace}");
            return null;
        }
        if (unit.Get<FriendlyUnitInitializer>() is { } initializer) return (initializer, config);
        Log.Error($"The template of units of type \"{type}\" has no FriendlyUnitInitializer on its root. The unit is removed");
        // The object already exists here, unlike in the earlier failures, so it has to be removed.
        unit.Destroy();
        return null;
    }

    /// <summary>
    /// An exception ends in the log: callers carry on, and the unit stays in the scene.
    /// </summary>
    static void Init(FriendlyUnitInitializer initializer, UnitStateDataAccessor record, UnitDataAccessor config)
    {
        try { initializer.CorrectInit(record, config); }
        catch (Exception error)
        {
            Log.Error(
                $"UnitsGlobalManager failed to init unit \"{record.unit_id}\" of type \"{record.unit_type}\".Exception:\n{error.Message}\n{error.StackTrace}");
        }
    }
}
