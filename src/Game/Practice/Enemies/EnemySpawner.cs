namespace Fenholt.Practice;

/// <summary>Creates one enemy at the edge of an archer's sight on request.</summary>
public sealed class EnemySpawner : Component
{
    public required Template enemy;

    /// <summary>Added to the archers' range of sight.</summary>
    public float radiusOffset = 2;

    Container _container = null!;
    SceneObject? _last;

    [Inject]
    void Construct(Container container) => _container = container;

    /// <summary>Does nothing while the previous enemy is alive.</summary>
    public void SpawnEnemy()
    {
        if (_last.Alive()) return;
        var sight = Object.Scene!.Find<FindEnemy>()?.DetectionRange ?? 0;
        var way = World.Random.Range(0.5f, 1) * (sight + radiusOffset);
        _last = _container.Create(enemy, Position - new Vector3(way, 0, 0));
    }
}
