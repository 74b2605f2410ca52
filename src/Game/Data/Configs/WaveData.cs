/*
 * Describes a wave and its groups of enemies, which are held by text key. The wave and each group
 * are separate records with their own change marks.
 */
namespace Fenholt.Data;

public sealed class WaveData : UpdatableData
{
    [CloudKey] public OrderedDictionary<string, WaveEnemiesData>? enemies;
    [CloudKey] public int order;
    [CloudKey] public int wave_delay; // milliseconds
    [CloudKey] public string? direction;
}

public sealed class WaveEnemiesData : UpdatableData
{
    [CloudKey] public int count;
    [CloudKey] public int enemy_delay; // milliseconds
    [CloudKey] public int interval_between_enemies; // milliseconds
    [CloudKey] public string? id;
}
