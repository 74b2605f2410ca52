/*
 * Wraps a wave and its enemy groups for reading and editing. Getters read the record, and setters
 * pass the record's field by reference to Set. The wave builds its group accessors during
 * construction, and a group is edited through its own accessor.
 */
namespace Fenholt.Data;

public sealed class WaveDataAccessor(WaveData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<WaveData>(data, userID, dataPos)
{
    /// <summary>
    /// Filled once from the record, so replacing the record's dictionary afterwards does not change
    /// this one.
    /// </summary>
    public OrderedDictionary<string, WaveEnemiesDataAccessor> enemies { get; } =
        fillDataAccessorsDict(data.enemies, "enemies", dataPos, userID,
            (record, user, pos) => new WaveEnemiesDataAccessor(record, user, pos));

    public int order { get => _data.order; set => Set(ref _data.order, value); }
    /// <summary>
    /// A null reads as an empty string, without being written back to the record.
    /// </summary>
    public string direction { get => _data.direction ?? ""; set => Set(ref _data.direction, value); }

    /// <summary>Whether the game announces the wave, in the morning and when it starts.</summary>
    public bool is_big { get => _data.is_big; set => Set(ref _data.is_big, value); }

    /// <summary>
    /// Callers use seconds and the record keeps int milliseconds: a delay of 1.5 s is held as 1500.
    /// Parts finer than a millisecond cannot be kept.
    /// </summary>
    public float wave_delay
    {
        get => Milliseconds.ToSeconds(_data.wave_delay);
        set => Set(ref _data.wave_delay, Milliseconds.FromSeconds(value));
    }

    /// <summary>
    /// The key is the one in the config dictionary, not the group's id field; an unknown key gives
    /// null.
    /// </summary>
    public WaveEnemiesDataAccessor? getEnemy(string enemyID) => enemies.GetValueOrDefault(enemyID);

    /// <summary>The number of enemies of each kind.</summary>
    public OrderedDictionary<string, int> getEnemy() =>
        new(from enemy in enemies select KeyValuePair.Create(enemy.Key, enemy.Value.count));
}

public sealed class WaveEnemiesDataAccessor(WaveEnemiesData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<WaveEnemiesData>(data, userID, dataPos)
{
    public int count { get => _data.count; set => Set(ref _data.count, value); }
    public string id { get => _data.id ?? ""; set => Set(ref _data.id, value); }

    /// <summary>
    /// In seconds, like the wave's own delay, and converted on both read and write.
    /// </summary>
    public float enemy_delay
    {
        get => Milliseconds.ToSeconds(_data.enemy_delay);
        set => Set(ref _data.enemy_delay, Milliseconds.FromSeconds(value));
    }

    public float interval_between_enemies
    {
        get => Milliseconds.ToSeconds(_data.interval_between_enemies);
        set => Set(ref _data.interval_between_enemies, Milliseconds.FromSeconds(value));
    }
}
