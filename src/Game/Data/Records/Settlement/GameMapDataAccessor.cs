namespace Fenholt.Data;

/// <summary>The settlement and the sets of one map.</summary>
public sealed class GameMapDataAccessor : DataAccessor<GameMapData>, IFirestoreSavable
{
    public const int BedsAtFire = 2;

    const int StartingUnitsLimit = 10;

    public GameMapDataAccessor(GameMapData data, string userID, FirestoreDataPosition dataPos) : base(data, userID, dataPos)
    {
        FillMissingParts();
        sets = BuildSets();
        intstruments_for_units = new(data.instrument_for_units!);
        units = new(data, userID, dataPos);
        structures = new(data, userID, dataPos);
    }

    public OrderedDictionary<string, SetDataAccessor> sets { get; private set; }
    public InstrumentsForUnitsAccessor intstruments_for_units { get; }
    public UnitsOnMapManageInstruments units { get; }
    public StructuresOnMapManger structures { get; }

    /// <summary>Whether the map has been prepared for play.</summary>
    public bool initialized => _data.initialized;

    /// <summary>The structures that have changed.</summary>
    public OrderedDictionary<string, object?> getFirestoreSaveFile() =>
        FirestoreSaveConstructor.getFirestoreSaveFileForDictionary(structures.accessors);

    public void SetInitializedTrue() => Set(ref _data.initialized, true);

    /// <summary>Resets the settlement to its initial state. Scene objects must not use its old accessors any more.</summary>
    public void SetDefaultProgress(MapConfigDataAccessor mapConfig, UserDataAccessService dataAcessService)
    {
        _data.user_structures!.Clear();
        foreach (var (id, start) in mapConfig.structures)
        {
            if (dataAcessService.configs.GetStrucutureConfig(start.type) is { } config)
                _data.user_structures.Add(id, StartingStructure(id, start, config));
            else
                Log.Error($"setting building of type \"{start.type}\" to default values failed. Default config not found");
        }
        _data.units_limit = StartingUnitsLimit;
        _data.user_units = mapConfig.getCloneOfUnitsData();
        foreach (var instrument in _data.instrument_for_units!.Keys.ToArray())
            _data.instrument_for_units[instrument] = 0;
        RefreshAccessors();
    }

    /// <summary>Returns the settlement and its sets to a saved state. Scene objects must not use its old accessors any more.</summary>
    public void Restore(GameMapData saved)
    {
        (_data.sets, _data.user_researches, _data.user_structures) = (saved.sets, saved.user_researches, saved.user_structures);
        (_data.user_units, _data.units_limit) = (saved.user_units, saved.units_limit);
        foreach (var (instrument, count) in saved.instrument_for_units ?? []) _data.instrument_for_units![instrument] = count;
        RefreshAccessors();
    }

    /// <summary>Adds beds when the fire is lit for the first time in a set.</summary>
    public void MakeRoomAtFire(SetTryProgressData setTry, int beds)
    {
        if (setTry.bonfire_lit) return;
        setTry.bonfire_lit = true;
        units.IncreaseUnitMaxCount(beds);
    }

    static UserStructureData StartingStructure(string id, StructureStateConfigAccessor start, StructureConfigDataAccessor config)
    {
        // A production building needs its own record type, or its products could not be saved.
        var produces = config.upgrades.Values.Any(level => level.production.Count > 0);
        var structure = produces ? new ProdBuildingData { building_type = StructureType.ProdBuilding } : new UserStructureData();
        structure.id = id;
        structure.type = start.type;
        structure.level = start.level == 0 ? 1 : start.level;
        structure.hp = start.hp == 0 ? config.getLevelDataOfStructure(structure.level)?.max_hp ?? config.max_hp : start.hp;
        structure.status = "Idle";
        return structure;
    }

    void RefreshAccessors()
    {
        FillMissingParts();
        sets = BuildSets();
        structures.RegenerateAccessors();
        units.RefreshDataReferences(_data.user_units!);
    }

    OrderedDictionary<string, SetDataAccessor> BuildSets() =>
        fillDataAccessorsDict(_data.sets, "sets", dataPosition, _userID, (record, user, pos) => new SetDataAccessor(record, user, pos));

    void FillMissingParts()
    {
        _data.user_units ??= [];
        _data.user_structures ??= [];
        _data.instrument_for_units ??= [];
        foreach (var instrument in Enum.GetNames<InstrumentForUnit>())
            _data.instrument_for_units.TryAdd(instrument, 0);
    }
}
