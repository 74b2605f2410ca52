namespace Fenholt.Buildings;

/// <summary>An area in which objects of one kind lie, up to a maximum number.</summary>
public class SpawnZone : Component
{
    const int Tries = 12;

    public Template objectToSpawn = null!;
    public int maxObjectsCount;
    public bool unlimited;

    /// <summary>The least distance between two objects, if there is room.</summary>
    public float apart;

    readonly List<SceneObject> _spawnedObjects = [];
    BoundZone _boundZone = null!;
    Container _diCont = null!;

    public IReadOnlyList<SceneObject> spawnedObjects => _spawnedObjects;

    [Inject]
    void Construct(Container diCont) => _diCont = diCont;

    protected override void OnCreated() => _boundZone = Require<BoundZone>();

    public void SpawnObject()
    {
        // Objects that the hero has picked up make room for new ones.
        _spawnedObjects.RemoveAll(static thing => !thing.Alive());
        if (_spawnedObjects.Count < maxObjectsCount || unlimited) SpawnAt(FindPlace());
    }

    public SceneObject SpawnAt(float x)
    {
        var thing = _diCont.Create(objectToSpawn, new Vector3(x, GameManager.groundLevel, Position.Z));
        _spawnedObjects.Add(thing);
        Spawned(thing);
        return thing;
    }

    /// <summary>A random position, if possible with some distance from the other objects.</summary>
    float FindPlace()
    {
        var (bounds, x) = (_boundZone.BoundsZone, 0f);
        for (var i = 0; i < Tries; i++)
        {
            x = World.Random.Range(bounds.Min.X, bounds.Max.X);
            if (_spawnedObjects.TrueForAll(other => MathF.Abs(other.Transform.Position.X - x) > apart)) break;
        }
        return x;
    }

    public virtual void RemoveObject(SceneObject thing) => _spawnedObjects.Remove(thing);

    protected virtual void Spawned(SceneObject thing) { }
}

/// <summary>Creates heaps. A heap that has been cleared makes room for another.</summary>
public sealed class AcornSpawnZone : SpawnZone
{
    public override void RemoveObject(SceneObject thing)
    {
        thing.GetBelow<FarmResources>(includeInactive: true)!.OnComplete -= RemoveObject;
        base.RemoveObject(thing);
    }

    protected override void Spawned(SceneObject thing) => thing.GetBelow<FarmResources>()!.OnComplete += RemoveObject;
}
