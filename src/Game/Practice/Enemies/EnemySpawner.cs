namespace Fenholt.Practice;

/// <summary>Brings one enemy to the edge of what an archer sees, whenever somebody asks for it.</summary>
public sealed class EnemySpawner : Component
{
    public required Template enemy;

    /// <summary>Beyond what the archers see.</summary>
    public float radiusOffset = 2;

    Container _container = null!;
    SceneObject? _last;

    [Inject]
    void Construct(Container container) => _container = container;

    /// <summary>One after the other.</summary>
    public void SpawnEnemy()
    {
        if (_last.Alive()) return;
        var sight = Object.Scene!.Find<FindEnemy>()?.DetectionRange ?? 0;
        var way = World.Random.Range(0.5f, 1) * (sight + radiusOffset);
        _last = _container.Create(enemy, Position - new Vector3(way, 0, 0));
    }
}
