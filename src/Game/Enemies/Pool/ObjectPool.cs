/*
 * Hands out enemies from one EnemyPool per id and takes them back for reuse. _enemiesAlive counts
 * those that are isUsed and not isDown, and when it falls to zero, onEnemiesFinished is raised.
 * InitializeObjectPool builds enemies ahead for the waves of a day, and GetPooledObject has more
 * built if they run out.
 */
namespace Fenholt.Enemies;

/// <summary>Keeps the enemies of a night ready, and reports when the last living one is gone.</summary>
public class ObjectPool : Component
{
    const int TooMany = 16;
    const int EnoughOfMany = 10;

    public required EntityBuilder builder;
    public int minCountToPool;

    readonly Dictionary<string, EnemyPool> _pools = [];
    int _enemiesAlive;
    UserDataAccessService _userData = null!;

    public event Action? onEnemiesFinished;

    /// <summary>True while enemies of the night are alive.</summary>
    public bool HasLivingEnemies => _enemiesAlive > 0;

    [Inject]
    void Construct(UserDataAccessService userData) => _userData = userData;

    public void InitializeObjectPool(DayDataConfigAccessor dayConfig)
    {
        DamageModifierController.Initialize(_userData);
        for (var i = 0; i < dayConfig.waves.Count; i++)
        {
            var wave = dayConfig.getWave(i) ?? throw new KeyNotFoundException($"The day has no wave {i}");
            // An id met again in a later wave keeps the pool sized by its first count. Missing
            // enemies are built when asked for.
            foreach (var (id, count) in wave.getEnemy())
                if (!_pools.ContainsKey(id))
                    _pools[id] = new EnemyPool(builder, id, CountToBuild(count));
        }
    }

    public Enemy? GetPooledObject(string id)
    {
        if (!_pools.TryGetValue(id, out var pool)) pool = _pools[id] = new EnemyPool(builder, id, count: 0);
        if (pool.GetFirstFreeEnemy() is not { } enemy) return null;
        enemy.isUsed = true;
        _enemiesAlive++;
        // Needed for an enemy just built, which the pool returns inactive.
        enemy.Object.SetActive(true);
        enemy.Object.GetBelow<StateManager>()?.Run();
        return enemy;
    }

    /// <summary>Also called for enemies from graves and spider mothers. The end of the night does not depend on these.</summary>
    public void ReturnPooledObject(Enemy obj)
    {
        if (!obj.isUsed)
        {
            obj.Object.Destroy();
            return;
        }
        obj.isUsed = false;
        obj.ResetHealth();
        obj.TeleportAway();
        // GoDown has already subtracted an enemy that is down, so it must not be subtracted twice.
        if (!obj.isDown) enemyReturnedPool();
        obj.isDown = false;
        obj.Object.SetActive(false);
    }

    public void GoDown(Enemy enemy)
    {
        if (enemy.isDown) return;
        enemy.isDown = true;
        if (enemy.isUsed) enemyReturnedPool();
    }

    public void GetUp(Enemy enemy)
    {
        if (!enemy.isDown) return;
        enemy.isDown = false;
        if (enemy.isUsed) _enemiesAlive++;
    }

    public void enemyReturnedPool()
    {
        _enemiesAlive--;
        if (_enemiesAlive != 0) return;
        EngineHelper.ColorLog("Enemies finished, Invoke action");
        onEnemiesFinished?.Invoke();
    }

    int CountToBuild(int wanted)
    {
        // With minCountToPool at 20, 12 wanted gives 12, but 18 wanted gives 10, because counts
        // from 16 up are cut to 10.
        var count = Math.Min(wanted, minCountToPool);
        return count >= TooMany ? EnoughOfMany : count;
    }
}
