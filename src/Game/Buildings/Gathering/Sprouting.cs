/*
 * Keeps a SpawnZone stocked and hands its contents to DayMemory as a flat list of floats.
 * OnFirstRun restores such a list or, without one, spawns up to the maximum; after that OnFrame
 * adds one object per interval. Keep writes the numbers and Restore reads them, so both must agree
 * on their order.
 */
namespace Fenholt.Buildings;

/// <summary>
/// Fills its spawn zone at the start of the day, and adds another object now and then. The objects are kept when the player leaves the day and
/// returns.
/// </summary>
public sealed class Sprouting : Component
{
    public required float every;

    SpawnZone _zone = null!;
    DayMemory? _memory;
    float _growing;

    [Inject(Optional = true)]
    void Remember(DayMemory? memory) => _memory = memory;

    protected override void OnFirstRun()
    {
        _zone = Require<SpawnZone>();
        if (_memory?.Recall(Object, () => _zone.spawnedObjects.Where(Lies).SelectMany(Keep)) is { } kept) Restore(new(kept));
        else
            for (var i = 0; i < _zone.maxObjectsCount; i++) _zone.SpawnObject();
        if (_memory?.Recall(Object, () => [_growing], "next ") is [var growing]) _growing = growing;
    }

    protected override void OnFrame()
    {
        _growing += World.Time.Delta;
        if (_growing < every) return;
        // Subtracting keeps the overshoot: if the interval is 10, a value of 10.02 leaves 0.02 for
        // the next one.
        _growing -= every;
        _zone.SpawnObject();
    }

    static bool Lies(SceneObject thing) => thing.Alive() && thing.Get<Resource>() is not { IsPickedUp: true };

    static GatherRes[] PartsOf(SceneObject thing) => thing.GetBelow<FarmResources>()?.AllParts ?? [];

    static IEnumerable<float> Keep(SceneObject thing) => PartsOf(thing).SelectMany(static part => part.Keep()).Prepend(thing.Transform.Position.X);

    /// <summary>
    /// An object with two parts takes five numbers: x, then shares and progress twice. The number
    /// of parts comes from the newly spawned object, not from the queue.
    /// </summary>
    void Restore(Queue<float> kept)
    {
        while (kept.TryDequeue(out var x))
            foreach (var part in PartsOf(_zone.SpawnAt(x)))
                if (kept.TryDequeue(out var shares) && kept.TryDequeue(out var progress))
                    part.gather.GoOn(part, [shares, progress]);
    }
}
