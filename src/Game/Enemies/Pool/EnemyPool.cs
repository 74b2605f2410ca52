namespace Fenholt.Enemies;

/// <summary>All enemies of one id that a level has built.</summary>
public sealed class EnemyPool
{
    readonly string _enemyID;
    readonly EntityBuilder _builder;
    readonly List<Enemy?> _pool = [];

    public EnemyPool(EntityBuilder builder, string enemyID, int count)
    {
        (_builder, _enemyID) = (builder, enemyID);
        for (var i = 0; i < count; i++) _pool.Add(builder.BuildEnemy(enemyID));
    }

    /// <summary>A newly built enemy is returned inactive. Null if it could not be built.</summary>
    public Enemy? GetFirstFreeEnemy()
    {
        foreach (var enemy in _pool)
        {
            if (!enemy.Alive() || enemy.IsActiveAndEnabled) continue;
            enemy.Object.SetActive(true);
            return enemy;
        }
        var built = _builder.BuildEnemy(_enemyID);
        _pool.Add(built);
        return built;
    }
}
