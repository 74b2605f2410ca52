/*
 * Keeps an accessor for each structure in a GameMapData, keyed by id. RegenerateAccessors builds
 * them all from the record and has to run again when the record's structures are replaced.
 * initNewSructureData adds a single structure to both the record and the accessors, so the two
 * stay in step without a rebuild.
 */
namespace Fenholt.Data;

/// <summary>The saved structures of one map.</summary>
public sealed class StructuresOnMapManger : DataAccessorSimple
{
    readonly GameMapData _map;
    readonly string _userID;
    readonly FirestoreDataPosition _mapPosition;

    internal StructuresOnMapManger(GameMapData map, string userID, FirestoreDataPosition mapPosition)
    {
        _map = map;
        _userID = userID;
        _mapPosition = mapPosition;
        // Comes last because it reads the three fields set above.
        RegenerateAccessors();
    }

    /// <summary>
    /// Reassigned on each rebuild, so read it afresh instead of holding on to it.
    /// </summary>
    public OrderedDictionary<string, UserStructureDataAccessor> accessors { get; private set; } = [];

    public void RegenerateAccessors() =>
        accessors = fillDataAccessorsDict(_map.user_structures, "user_structures", _mapPosition, _userID, UserStructureDataAccessor.Create);

    /// <summary>Adds a structure that has not been built yet. Its id must be new.</summary>
    public UserStructureDataAccessor initNewSructureData(
        StructureConfigDataAccessor? structureConfig, string structureID, string structureTypeID, float structurePos, StructureType structureType)
    {
        var structure = structureType == StructureType.ProdBuilding ? new ProdBuildingData() : new UserStructureData();
        structure.id = structureID;
        structure.status = "NotConstructed";
        structure.type = structureTypeID;
        structure.pos_x = structurePos;
        structure.building_type = structureType;
        // Add throws if the id is taken, before the accessors are touched. The dictionary must
        // exist by now; GameMapDataAccessor sees to that.
        _map.user_structures!.Add(structureID, structure);

        var accessor = UserStructureDataAccessor.Create(structure, _userID, Inside(Inside(_mapPosition, "user_structures"), structureID));
        accessors.Add(structureID, accessor);
        return accessor;
    }

    /// <summary>
    /// If several structures share the type, the first in dictionary order is returned; null if
    /// there is none.
    /// </summary>
    public UserStructureDataAccessor? findStructureByType(string type) => accessors.Values.FirstOrDefault(structure => structure.type == type);
    public UserStructureDataAccessor? findStructureByID(string id) => accessors.GetValueOrDefault(id);
}
