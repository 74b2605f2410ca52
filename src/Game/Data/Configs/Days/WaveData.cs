/*
 * Holds a wave and the enemy groups in it. Delays are whole milliseconds here, while the accessors
 * in WaveDataAccessor offer them in seconds. Both records derive from UpdatableData and are
 * wrapped in a DataAccessor.
 */
namespace Fenholt.Data;

public sealed class WaveData : UpdatableData
{
    [DataObjectField] public OrderedDictionary<string, WaveEnemiesData>? enemies;
    [DataObjectField] public int order;
    [DataObjectField] public int wave_delay; // milliseconds
    [DataObjectField] public string? direction;
    [DataObjectField] public bool is_big;
}

public sealed class WaveEnemiesData : UpdatableData
{
    [DataObjectField] public int count;
    [DataObjectField] public int enemy_delay; // milliseconds
    [DataObjectField] public int interval_between_enemies; // milliseconds
    [DataObjectField] public string? id;
}
