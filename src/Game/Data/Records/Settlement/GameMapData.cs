/*
 * Holds the saved state of one map: sets, researches, structures, units and tools, along with a
 * unit limit.
 */
namespace Fenholt.Data;

public sealed class GameMapData : UpdatableData
{
    [DataObjectField] public bool initialized;
    [DataObjectField] public OrderedDictionary<string, SetData>? sets;
    [DataObjectField] public OrderedDictionary<string, UserResearcheData>? user_researches;
    [DataObjectField] public OrderedDictionary<string, UserStructureData>? user_structures;
    [DataObjectField] public OrderedDictionary<string, UnitStateData>? user_units;
    /// <summary>
    /// Keyed by the names of InstrumentForUnit; GameMapDataAccessor adds missing names with 0.
    /// </summary>
    [DataObjectField] public OrderedDictionary<string, int>? instrument_for_units;
    [DataObjectField] public int units_limit;
}
