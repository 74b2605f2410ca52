/*
 * Places what can be gathered outside the village: fixed heaps and buildings at set positions, and
 * strips of land where acorn heaps and mushrooms keep sprouting. Put builds a template at one
 * position, while Strewn makes a spawn zone from a range. The constructor collects the results in
 * Roots, and Grounds derives the strips to keep clear from the same positions.
 */
using static Fenholt.Scenes.HarvestValues;

namespace Fenholt.Scenes;

/// <summary>Resources beyond the walls that can be gathered by day.</summary>
public sealed class Harvest
{
    /// <summary>
    /// Property initializers run before this body, so the sacks, rubbish, mound and temple already
    /// exist here. Roots contains the same objects that the properties expose.
    /// </summary>
    public Harvest() => Roots =
    [
        .. Rubbish, .. LostSacks, Put(Templates.Grove, Grove), Temple,
        new("FallenPickups")
        {
            Position = new(0, Landscape.Ground, 0),
            Components =
            {
                new FallenPickups
                {
                    things = [Templates.Acorn, Templates.Coin, Templates.Mushroom, Templates.Potion, Templates.Fuel], depths = DepthsValues.Floor,
                },
            },
        },
        Barrow, Put(Templates.Wreck, Wreck),
        .. AcornHeaps.Select(static land => Strewn(new AcornSpawnZone(), land, Templates.AcornHeap, MostHeaps, HeapEvery)),
        .. Mushrooms.Select(static land => Strewn(new SpawnZone(), land, Templates.Mushroom, MostMushrooms, MushroomEvery)),
    ];

    public IReadOnlyList<SceneObject> LostSacks { get; } = [.. Sacks.Select(static x => Put(Templates.Sacks, x))];
    public IReadOnlyList<SceneObject> Rubbish { get; } = [.. Trash.Select(static x => Put(Templates.Trash, x))];

    /// <summary>A mound with a buried vampire.</summary>
    public SceneObject Barrow { get; } = Put(Templates.Mound, Mound);
    public SceneObject Temple { get; } = Put(Templates.Temple, TemplePlace);
    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>Areas without bushes.</summary>
    public (float From, float To)[] Grounds =>
    [
        .. Trash.Concat(Sacks).Select(static x => (x - HalfWidth, x + HalfWidth)),
        (Grove - 2 * HalfWidth, Grove + 2 * HalfWidth),
        (TemplePlace - HalfWidth, TemplePlace + HalfWidth),
        (Mound - 2, Mound + 2),
        (Wreck - 2, Wreck + 2),
    ];

    /// <summary>
    /// Spacing comes from the width of the land and the limit. Mushrooms from -100 to -65 have 35
    /// units for 5 things, so they keep 35 / 7.5, about 4.7, apart. Five of them span about 19
    /// units, which leaves room for random places.
    /// </summary>
    static SceneObject Strewn(SpawnZone zone, (float From, float To) land, Template thing, int most, float every)
    {
        (zone.objectToSpawn, zone.maxObjectsCount, zone.apart) = (thing, most, (land.To - land.From) / (1.5f * most));
        return new(thing.Name)
        {
            Position = new((land.From + land.To) / 2, Landscape.Ground, 0),
            Components = { new BoundZone { size = new(land.To - land.From, 1, 1) }, zone, new Sprouting { every = every } },
        };
    }

    /// <summary>
    /// Sets the once-a-day rule only where the built object has FarmResources. Other templates are
    /// just placed.
    /// </summary>
    static SceneObject Put(Template template, float x)
    {
        var heap = template.Build();
        heap.Transform.LocalPosition = new(x, Landscape.Ground, 0);
        heap.Get<FarmResources>()?.isOnceADay = true;
        return heap;
    }
}
