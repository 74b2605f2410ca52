namespace Fenholt.Level;

/// <summary>The enemies of one kind in a wave, with the delay before the first one and the interval between two of them.</summary>
public readonly record struct WaveEnemies(string id, int count, float waitBetweenEnemyTypes = 0, float waitEnemy = 0);

/// <summary>The side from which a wave comes. With Random, it is chosen for each enemy.</summary>
public enum WaveDirection { Left, Right, Random }

/// <summary>One wave of the night: which enemies come, when and from where.</summary>
public sealed class WaveConfig
{
    /// <summary>The first day of the set on which the wave can come, counted from 1.</summary>
    public int Day;
    public float waveDelay;

    /// <summary>In seconds. If it is not 0, the wave does not wait for its day.</summary>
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
