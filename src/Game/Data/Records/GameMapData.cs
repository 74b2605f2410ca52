/*
 * Holds the state of a map as a plain record: sets, researches, structures and units in ordered
 * dictionaries that are null until filled, plus a unit limit.
 */
namespace Fenholt.Data;

public sealed class GameMapData : UpdatableData
{
    [CloudKey] public bool initialized;
    [CloudKey] public OrderedDictionary<string, SetData>? sets;
    [CloudKey] public OrderedDictionary<string, UserResearcheData>? user_researches;
    [CloudKey] public OrderedDictionary<string, UserStructureData>? user_structures;
    [CloudKey] public OrderedDictionary<string, UnitStateData>? user_units;
    [CloudKey] public OrderedDictionary<string, int>? instrument_for_units;
    [CloudKey] public int units_limit;
}
