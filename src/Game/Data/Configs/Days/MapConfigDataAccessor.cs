/*
 * Gives read access to a map's record and wraps its structures in accessors during construction.
 * The units stay in the record and are cloned anew on each call, in their stored order; a null
 * dictionary gives an empty one.
 */
namespace Fenholt.Data;

public sealed class MapConfigDataAccessor(MapConfigData data, string userID, FirestoreDataPosition dataPos) : DataAccessorSimple
{
    public OrderedDictionary<string, StructureStateConfigAccessor> structures { get; } =
        fillDataAccessorsDict(data.structures, "structures", dataPos, userID,
            (record, user, pos) => new StructureStateConfigAccessor(record, user, pos));

    public MapConfigData data { get; } = data;
    public string id => data.id ?? "";
    public int order => data.order;

    /// <summary>Copies of the units with which a new map starts.</summary>
    public OrderedDictionary<string, UnitStateData> getCloneOfUnitsData() =>
        new(from unit in data.units ?? [] select KeyValuePair.Create(unit.Key, unit.Value.Clone()));
}
