namespace Fenholt.Level;

/// <summary>The enemies of one kind within a wave, with the wait before the first and between two of them.</summary>
public readonly record struct WaveEnemies(string id, int count, float waitBetweenEnemyTypes = 0, float waitEnemy = 0);

/// <summary>The end of the strip from which a wave comes. Random: each enemy draws it for himself.</summary>
public enum WaveDirection { Left, Right, Random }

/// <summary>One wave of the night: which enemies come, when and from where.</summary>
public sealed class WaveConfig
{
    /// <summary>Counted from 1, as designers do: due on this day of the set and later.</summary>
    public int Day;
    public float waveDelay;

    /// <summary>In seconds; when set, the wave does not wait for its day.</summary>
    public float realTimeOffset;
    public bool AlertBigWave { get; set; }

    public WaveDirection direction = WaveDirection.Right;

    public List<WaveEnemies> enemyList { get; } = [];

    public static WaveConfig BuildWave(WaveDataAccessor data, float difficultyCoef)
    {
        var wave = new WaveConfig { Day = data.order, waveDelay = data.wave_delay, AlertBigWave = data.is_big };
        if (Enum.TryParse<WaveDirection>(data.direction, ignoreCase: true, out var direction)) wave.direction = direction;
        foreach (var enemy in data.enemies.Values)
            wave.enemyList.Add(new(enemy.id, (int)(enemy.count * difficultyCoef), enemy.enemy_delay, enemy.interval_between_enemies));
        return wave;
    }
}
