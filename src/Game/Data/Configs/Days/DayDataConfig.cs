/*
 * Holds one day's raw settings, mapped through DataObjectField. DayDataConfigAccessor reads them
 * and turns the phase lengths into seconds.
 */
namespace Fenholt.Data;

public sealed class DayDataConfig
{
    [DataObjectField] public int day_duration; // milliseconds
    [DataObjectField] public int night_duration; // milliseconds
    [DataObjectField] public int order;
    [DataObjectField] public OrderedDictionary<string, WaveData>? waves;
    [DataObjectField] public int xp;
    [DataObjectField] public OrderedDictionary<string, ResourceData>? reward;
}
