/*
 * Adds, counts and removes the units of one map and keeps their limit. Records live in the map's
 * user_units and accessors in _accessors, both keyed by unit id, so a unit must enter or leave
 * both together. Every accessor built here receives RemoveUnitData as its erase action, so erasing
 * a unit through its accessor ends up here too. Listeners hear of unit numbers and limits through
 * two events.
 */
namespace Fenholt.Data;

/// <summary>The saved units of one map, and how many there may be.</summary>
public sealed class UnitsOnMapManageInstruments : DataAccessorSimple
{
    readonly GameMapData _map;
    readonly string _userID;
    readonly FirestoreDataPosition _mapPosition;
    OrderedDictionary<string, UnitStateDataAccessor> _accessors;

    internal UnitsOnMapManageInstruments(GameMapData map, string userID, FirestoreDataPosition mapPosition)
    {
        _map = map;
        _userID = userID;
        _mapPosition = mapPosition;
        // Must come last, because BuildAccessors reads the three fields set above.
        _accessors = BuildAccessors();
    }

    public event Action<int>? onRecruitsCountChange;
    public event Action<int>? onMaxRecruitsCountChange;

    public int unitsCount => Units.Count;

    public int maxUnitsCount
    {
        get => _map.units_limit + SpareBeds;
        set
        {
            // Takes the spare beds off again, so that they never reach the saved limit. With
            // units_limit 10 and 2 spare beds the getter gives 12. Raising it by 3 sets 15 and
            // stores 13.
            _map.units_limit = value - SpareBeds;
            _map.isUpdated = true;
            onMaxRecruitsCountChange?.Invoke(value);
        }
    }

    /// <summary>Never negative, although some units join without a bed.</summary>
    public int FreeBeds => Math.Max(0, maxUnitsCount - unitsCount);

    /// <summary>Extra room for this day only. It is not saved.</summary>
    public int SpareBeds
    {
        get;
        set
        {
            field = value;
            onMaxRecruitsCountChange?.Invoke(maxUnitsCount);
        }
    }

    OrderedDictionary<string, UnitStateData> Units => _map.user_units!;

    public OrderedDictionary<string, UnitStateDataAccessor> getAll() => _accessors;

    public void IncreaseUnitMaxCount(int value) => maxUnitsCount += value;
    public void DecreaseUnitMaxCount(int value) => maxUnitsCount -= value;

    /// <summary>Saves a new unit with the next free number of its type.</summary>
    public UnitStateDataAccessor initNewUnitStateData(string unitTypeID, float position, bool invokeRecruitChange)
    {
        // The count is only a first guess, because removed units leave gaps. If numbers 1 and 3
        // exist, the count is 2, number 3 is taken, and the new unit gets 4.
        var number = getCountOfUnitsOfType(unitTypeID) + 1;
        while (Units.ContainsKey($"{unitTypeID}{number}")) number++;

        var unit = Add(unitTypeID, number);
        unit.data.x_pos = position;
        if (invokeRecruitChange) onRecruitsCountChange?.Invoke(Units.Count);
        return unit;
    }

    /// <summary>Returns the unit with that number. Creates it if it is missing.</summary>
    public UnitStateDataAccessor initUnitStateData(string unitTypeID, int unitNumID, out bool returnExistData)
    {
        returnExistData = Units.TryGetValue($"{unitTypeID}{unitNumID}", out var unit);
        // An existing unit gets a fresh accessor that is not put into _accessors, but it wraps the
        // same record. No recruit event is raised on either path.
        return returnExistData ? NewAccessor(unit!) : Add(unitTypeID, unitNumID);
    }

    public void RemoveUnitData(UnitStateDataAccessor unitDataAccessor, bool invokeRecruitChange)
    {
        Units.Remove(unitDataAccessor.unit_id);
        _accessors.Remove(unitDataAccessor.unit_id);
        if (invokeRecruitChange) onRecruitsCountChange?.Invoke(Units.Count);
    }

    public int getCountOfUnitsOfType(string type) => Units.Values.Count(unit => unit.unit_type == type);
    public int getCountOfFreeUnitsOfType(string type) => Units.Values.Count(unit => unit.unit_type == type && !unit.is_busy);
    public int getCountOfFreeWoodcutters() => getCountOfFreeUnitsOfType(DataStrings.Units.woodcutter);

    /// <summary>False if there are too few. Then none is removed.</summary>
    public bool tryRemoveFreeWoodcutters(int count)
    {
        // The array is needed because RemoveUnitData changes _accessors, which the query would
        // still be reading. The event is raised once for each removed unit.
        var free = _accessors.Values.Where(unit => unit.unit_type == DataStrings.Units.woodcutter && !unit.isBusy).ToArray();
        if (free.Length < count) return false;
        foreach (var woodcutter in free.Take(count)) RemoveUnitData(woodcutter, invokeRecruitChange: true);
        return true;
    }

    public void RefreshDataReferences(OrderedDictionary<string, UnitStateData> data)
    {
        // The new records must be in place before the accessors are rebuilt from them. Accessors
        // handed out earlier still point to the old records.
        _map.user_units = data;
        _accessors = BuildAccessors();
        onRecruitsCountChange?.Invoke(data.Count);
    }

    UnitStateDataAccessor Add(string type, int number)
    {
        // The record starts as updated, since it is new. Units.Add throws on an id that exists, so
        // both callers check the key first.
        var unit = new UnitStateData { unit_type = type, unit_id = $"{type}{number}", isUpdated = true };
        Units.Add(unit.unit_id, unit);
        return _accessors[unit.unit_id] = NewAccessor(unit);
    }

    UnitStateDataAccessor NewAccessor(UnitStateData unit) =>
        new(unit, _userID, Inside(Inside(_mapPosition, "user_units"), unit.unit_id!), RemoveUnitData);

    OrderedDictionary<string, UnitStateDataAccessor> BuildAccessors() => fillDataAccessorsDict(
        Units, "user_units", _mapPosition, _userID, (record, user, pos) => new UnitStateDataAccessor(record, user, pos, RemoveUnitData));
}
