/*
 * Holds one day's settings as raw fields: phase lengths, position, experience, and waves and
 * rewards by key, where either dictionary may be null.
 */
namespace Fenholt.Data;

public sealed class DayDataConfig
{
    [CloudKey] public int day_duration; // milliseconds
    [CloudKey] public int night_duration; // milliseconds
    [CloudKey] public int order;
    [CloudKey] public OrderedDictionary<string, WaveData>? waves;
    [CloudKey] public int xp;
    [CloudKey] public OrderedDictionary<string, ResourceData>? reward;
}
