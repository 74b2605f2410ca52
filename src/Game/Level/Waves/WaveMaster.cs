/*
 * Plays waves of enemies as timed routines. StartWave begins a PlayWave routine, which waits,
 * announces the wave and begins one Spawn routine for each kind of enemy; these take enemies from
 * the pool and place them. Waves can overlap, since all routines share one counter: Begin raises
 * it, End lowers it, and the end of the spawning is announced when it reaches zero.
 */
namespace Fenholt.Level;

/// <summary>Creates the enemies of waves. All kinds of a wave come at the same time, each with its own interval.</summary>
public sealed class WaveMaster : Component
{
    public readonly SceneEvent onWaveStart = [];

    public Transform leftSpawnPoint = null!;
    public Transform rightSpawnPoint = null!;
    public bool showAlerts;

    ObjectPool _globalPool = null!;
    BarricadeAlert? _alertDialogue;
    int _runningRoutinesCount;

    public event Action<WaveConfig>? OnWaveSpawnStart;

    /// <summary>Raised when the last enemy of all waves started so far has appeared.</summary>
    public event Action? onWaveGenerationEnded;

    /// <summary>True when no more enemies will come and all are dead.</summary>
    public bool IsOver => _runningRoutinesCount == 0 && !_globalPool.HasLivingEnemies;

    [Inject]
    public void Construct(ObjectPool globalPool) => _globalPool = globalPool;

    protected override void OnCreated()
    {
        if (showAlerts) _alertDialogue = Object.Scene!.Find<BarricadeAlert>();
    }

    /// <param name="aiMod">True if the enemies choose their targets themselves.</param>
    public void StartWave(WaveConfig wave, float delay, bool aiMod)
    {
        if (!IsActiveAndEnabled) return;
        if (showAlerts)
        {
            // With alerts on, an empty wave is dropped before it is counted; without them it still
            // runs and raises its events.
            if (wave.enemyList.Count == 0) return;
            _alertDialogue?.AlertMonstersWithDirection(wave.direction);
        }
        Begin(PlayWave(wave, delay, aiMod));
    }

    public void SetLeftWavePoint(Vector3 position) => leftSpawnPoint.Position = position;
    public void SetRightWavePoint(Vector3 position) => rightSpawnPoint.Position = position;

    /// <summary>
    /// Spawn asks anew for each enemy, so a Random wave is split over both sides: 0.3 gives left,
    /// while 0.7 fails the guard and falls through to right.
    /// </summary>
    public Vector3 GetEnemyPosition(WaveDirection direction) => direction switch
    {
        WaveDirection.Left => leftSpawnPoint.Position,
        WaveDirection.Random when World.Random.Value <= 0.5f => leftSpawnPoint.Position,
        _ => rightSpawnPoint.Position,
    };

    IEnumerator<Wait> PlayWave(WaveConfig wave, float delay, bool aiMod)
    {
        yield return Wait.Seconds(delay);
        onWaveStart.Invoke();
        OnWaveSpawnStart?.Invoke(wave);
        foreach (var enemies in wave.enemyList) Begin(Spawn(enemies, wave.direction, aiMod));
        // Comes after the loop, so that the counter cannot reach zero early: with two kinds it
        // goes 1, 3, 2, and to 0 only when both have finished.
        End();
    }

    IEnumerator<Wait> Spawn(WaveEnemies enemies, WaveDirection direction, bool aiMod)
    {
        yield return Wait.Seconds(enemies.waitBetweenEnemyTypes);
        for (var i = 0; i < enemies.count; i++)
        {
            // The first enemy does not wait here: with a start wait of 2, a count of 3 and an
            // interval of 1, they come after 2, 3 and 4 seconds.
            if (i > 0) yield return Wait.Seconds(enemies.waitEnemy);
            if (_globalPool.GetPooledObject(enemies.id) is not { } enemy) continue;
            if (aiMod && enemy.Get<EnemyAIBehaviourModifier>() is { } guide) guide.Enabled = true;
            enemy.Position = GetEnemyPosition(direction);
        }
        End();
    }

    void Begin(IEnumerator<Wait> routine)
    {
        _runningRoutinesCount++;
        StartRoutine(routine);
    }

    void End()
    {
        if (--_runningRoutinesCount == 0) onWaveGenerationEnded?.Invoke();
    }
}
