/*
 * Wraps the record of one building, so that changes go through Set and missing texts read as
 * empty. Create picks the accessor by the runtime type of the record: production buildings get
 * ProdBuildingDataAccessor, which adds progress and product, and others get the base class. The
 * upgrade accessors are built once, during construction.
 */
namespace Fenholt.Data;

public class UserStructureDataAccessor(UserStructureData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<UserStructureData>(data, userID, dataPos), IFirestoreSavable
{
    public OrderedDictionary<string, StructureLevelDataConfAccessor> upgrades { get; } =
        fillDataAccessorsDict(data.upgrades, "upgrades", dataPos, userID,
            (record, user, pos) => new StructureLevelDataConfAccessor(record, user, pos));

    public int build_time_remains { get => _data.build_time_remains; set => Set(ref _data.build_time_remains, value); }
    public string fraction { get => _data.fraction ?? ""; set => Set(ref _data.fraction, value); }
    public int hp { get => _data.hp; set => Set(ref _data.hp, value); }
    public string id { get => _data.id ?? ""; set => Set(ref _data.id, value); }
    public float posX { get => _data.pos_x; set => Set(ref _data.pos_x, value); }
    public string type { get => _data.type ?? ""; set => Set(ref _data.type, value); }
    public int level { get => _data.level; set => Set(ref _data.level, value); }
    public string status { get => _data.status ?? ""; set => Set(ref _data.status, value); }
    public StructureType buildingType { get => _data.building_type; set => Set(ref _data.building_type, value); }

    /// <summary>
    /// Level 3 looks up level_up_3. The result is null if the building has no such entry.
    /// </summary>
    public StructureLevelDataConfAccessor? getUpgradeDataForLevel(int level) => upgrades.GetValueOrDefault($"level_up_{level}");

    public OrderedDictionary<string, object?> getFirestoreSaveFile() =>
        DataObjectsConvertor.CreateFirestoreDataFromObject(_data, true, FieldVisibility.WriteToFirestoreData, false)!;

    /// <summary>
    /// The derived type has to be tested here, because a plain accessor would also accept the
    /// record but offer no progress or product.
    /// </summary>
    internal static UserStructureDataAccessor Create(UserStructureData data, string userID, FirestoreDataPosition dataPos) =>
        data is ProdBuildingData building
            ? new ProdBuildingDataAccessor(building, userID, dataPos)
            : new UserStructureDataAccessor(data, userID, dataPos);
}

public sealed class ProdBuildingDataAccessor(ProdBuildingData data, string userID, FirestoreDataPosition dataPos)
    : UserStructureDataAccessor(data, userID, dataPos)
{
    /// <summary>
    /// The same object as _data, kept under its derived type to reach the production fields without
    /// a cast.
    /// </summary>
    readonly ProdBuildingData _building = data;

    public float progress
    {
        // The record counts in milliseconds and callers in seconds, so a stored 2500 reads as 2.5.
        get => Milliseconds.ToSeconds(_building.prod_progress);
        set => Set(ref _building.prod_progress, Milliseconds.FromSeconds(value));
    }

    public InstrumentForUnit product { get => _building.product; set => Set(ref _building.product, value); }
}
