/*
 * Brings the number of graves up to what the preset of the night asks for. Each onNight picks the
 * preset, counts what is missing, finds positions and only then places the graves. Bury moves a
 * grave from InstantiatedGraves to _destroyedGraves when its DamageableObject dies, and the next
 * successful SpawnGraves empties that list. The TrySpawnGrave methods place single graves without
 * a preset, but these count at the next nightfall too.
 */
namespace Fenholt.Enemies;

/// <summary>Adds missing graves at nightfall.</summary>
public sealed class GravesSpawner : Component
{
    public required ObjectsInstantiator objectsInstantiator;
    public required PositionsProvider positionsProvider;
    public required GravesSpawnPressetsContainer gravesSpawnPressetsContainer;

    readonly List<Grave> _destroyedGraves = [];

    // One instance of each template, because the size of a grave must be known before it is placed.
    readonly Dictionary<Template, Grave> _models = [];
    DayNightCycle _dayNightCycle = null!;
    ObstaclesContainer _obstaclesContainer = null!;

    /// <summary>Intact graves in the order of their creation.</summary>
    public List<Grave> InstantiatedGraves { get; } = [];
    public IReadOnlyList<GravesSpawnPresset> GravesSpawnPressets { get; private set; } = [];

    [Inject]
    public void Construct(DayNightCycle dayNightCycle, ObstaclesContainer obstaclesContainer)
    {
        (_dayNightCycle, _obstaclesContainer) = (dayNightCycle, obstaclesContainer);
        GravesSpawnPressets = gravesSpawnPressetsContainer.GetSpawnPressets();
    }

    protected override void OnEnabled()
    {
        DayNightCycle.onNight += SpawnForTonight;
        foreach (var grave in InstantiatedGraves) grave.DamageableObject.Dead.AddListener(Bury);
    }

    protected override void OnDisabled()
    {
        DayNightCycle.onNight -= SpawnForTonight;
        foreach (var grave in InstantiatedGraves) grave.DamageableObject.Dead.RemoveListener(Bury);
    }

    /// <summary>A grave that was destroyed since the last call still counts this time, so it is replaced one night later.</summary>
    public void SpawnGraves(GravesSpawnPresset preset)
    {
        // With 5 graves wanted, 3 intact and 1 destroyed since the last call, 5 - 3 - 1 gives 1
        // new grave. Below zero, Take yields nothing and no grave is removed.
        var missing = preset.GetGravesCount() - InstantiatedGraves.Count - _destroyedGraves.Count;
        List<Template> templates = [.. preset.GetGravesSpawnQueueTemplates(World.Random).Take(missing)];
        // Comes before any change, because it may throw InvalidOperationException for lack of
        // room. The destroyed graves then stay in their list and are counted again next time.
        var positions = positionsProvider.CalculatePositions(
            templates.ConvertAll(SegmentOf),
            [.. InstantiatedGraves.Select(static grave => grave.SegmentProvider), .. _obstaclesContainer.GetSegmentProviders()]);
        foreach (var grave in _destroyedGraves) grave.Object.Destroy();
        _destroyedGraves.Clear();
        Place(templates, positions);
    }

    public bool TrySpawnGrave(Template grave, float xPosition, List<SegmentProvider> segmentProvidersMask) =>
        TrySpawnGrave(grave, xPosition, GetObstaclesSegmentProviders(segmentProvidersMask));

    /// <summary>Returns false if the place is occupied.</summary>
    public bool TrySpawnGrave(Template grave, float xPosition, IEnumerable<SegmentProvider> obstacles)
    {
        // The width comes from the template's model. At position 10 with a length of 4, the
        // segment reaches from 8 to 12.
        var spot = new Segment().SetupByCenter(xPosition, SegmentOf(grave).GetSegment().SegmentLength);
        if (spot.IsTouchedBy(obstacles.Select(static obstacle => obstacle.GetSegment()))) return false;
        Place([grave], [new Vector3(xPosition, positionsProvider.YSpawnPosition, positionsProvider.ZSpawnPosition)]);
        return true;
    }

    public bool TrySpawnGraveInRandomPosition(Template grave, List<SegmentProvider> segmentProvidersMask)
    {
        // Made into a list because it is read twice, first to find a position and then to test it.
        List<SegmentProvider> obstacles = [.. GetObstaclesSegmentProviders(segmentProvidersMask)];
        try { return TrySpawnGrave(grave, positionsProvider.CalculatePositions([SegmentOf(grave)], obstacles)[0].X, obstacles); }
        catch (InvalidOperationException) { return false; }
    }

    /// <summary>
    /// The mask names providers to leave out, so a grave may overlap them.
    /// </summary>
    public IEnumerable<SegmentProvider> GetObstaclesSegmentProviders(List<SegmentProvider> segmentProvidersMask) =>
        _obstaclesContainer.GetSegmentProviders().Where(provider => !segmentProvidersMask.Contains(provider));

    internal SegmentProvider SegmentOf(Template template)
    {
        if (!_models.TryGetValue(template, out var model)) model = _models[template] = template.Build().Require<Grave>();
        return model.SegmentProvider;
    }

    void SpawnForTonight()
    {
        // D counts from 0, while ActiveNightNumber counts from 1.
        var night = _dayNightCycle.dayTime.D + 1;
        // The presets are sorted by night, so the last one that fits applies. With presets for
        // nights 1 and 4, night 3 uses the first and night 4 the second. Before the earliest
        // preset nothing is spawned.
        if (GravesSpawnPressets.LastOrDefault(preset => preset.ActiveNightNumber <= night) is not { } preset) return;
        // If there is no room, the graveyard stays as it is.
        try { SpawnGraves(preset); }
        catch (InvalidOperationException) { }
    }

    void Place(List<Template> templates, List<Vector3> positions)
    {
        foreach (var grave in objectsInstantiator.InstantiateObjects(templates, positions, objectsInstantiator.Transform))
        {
            InstantiatedGraves.Add(grave.Require<Grave>());
            InstantiatedGraves[^1].DamageableObject.Dead.AddListener(Bury);
        }
    }

    void Bury(DamageableObject dead)
    {
        if (InstantiatedGraves.Find(grave => grave.DamageableObject == dead) is not { } grave) return;
        InstantiatedGraves.Remove(grave);
        // The object itself stays in the scene until SpawnGraves destroys it.
        _destroyedGraves.Add(grave);
    }
}
