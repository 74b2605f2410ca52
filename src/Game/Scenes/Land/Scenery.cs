/*
 * Scatters plants and props along the strip in two rows, one behind the road and one at its near
 * edge, and adds a layer of dark grass in front. Build walks from left to right in random steps,
 * asks a Row for the next picture of the zone at that x, and lets Stand turn it into an object.
 * One GameRandom serves all of this, so a seed gives the same scenery again, but an extra or
 * missing draw changes everything that comes after it.
 */
namespace Fenholt.Scenes;

/// <summary>Plants and objects along the strip: a tidy village, fields around it, and wild land beyond.</summary>
public static class Scenery
{
    const float VillageEnds = 60, FieldsEnd = 170;
    /// <summary>
    /// These numbers are the indices into s_behind and s_before, so both tables must keep their
    /// rows in this order.
    /// </summary>
    const int Village = 0, Fields = 1, Wilderness = 2, Graveyard = 3;

    /// <summary>Height of the road's near edge.</summary>
    const float FrontEdge = Landscape.Ground - 1.15f;

    /// <summary>How much faster than the road the nearest grass moves.</summary>
    const float Motion = 1.5f;

    /// <summary>
    /// A picture that is listed twice, such as the first fence of the village, appears twice in
    /// each round of the shuffle and is therefore more common.
    /// </summary>
    static readonly string[][] s_behind =
    [
        ["nature/bush-1", "nature/bush-2", "props/barrels", "props/fence-1", "nature/bush-4", "props/hay", "nature/tree-1",
         "props/crates", "props/bench", "nature/tree-3", "props/sacks", "props/beehives", "props/fence-1", "props/logs"],
        ["nature/tree-1", "nature/bush-4", "nature/tree-2", "nature/rocks-1", "nature/pine-2", "props/fence-2", "nature/bush-2",
         "nature/tree-3", "props/hay", "nature/pine-1", "nature/bush-3", "nature/rocks-3", "props/scarecrow", "nature/reeds"],
        ["nature/dead-tree-1", "nature/rocks-3", "nature/pine-1", "props/fence-2", "nature/dead-tree-2", "nature/bush-3",
         "props/ribs", "nature/rocks-1", "nature/pine-2", "props/skull-pole", "nature/reeds", "props/wheel"],
        ["nature/dead-tree-1", "props/tombstone-1", "props/iron-fence", "props/tombstone-2", "props/tombstone-3", "nature/dead-tree-2",
         "props/iron-fence", "props/tombstone-1", "props/skull-pole", "props/tombstone-3", "props/tombstone-2"],
    ];

    static readonly string[][] s_before =
    [
        ["nature/flowers-1", "nature/grass-1", "nature/flowers-2", "nature/fern", "nature/flowers-3", "nature/grass-2"],
        ["nature/grass-1", "nature/fern", "nature/flowers-1", "nature/rocks-2", "nature/mushrooms", "nature/grass-2"],
        ["nature/grass-1", "nature/rocks-2", "nature/fern", "props/bones", "nature/grass-2", "nature/mushrooms"],
        ["nature/dry-grass", "nature/rocks-2", "nature/dry-grass", "props/bones"],
    ];

    /// <summary>
    /// Shared by the trees. Stand gives each its own speed, so that they do not sway in step.
    /// </summary>
    static readonly AnimatorController s_wind = new() { States = { new AnimatorState("Wind", TreeClips.Wind) } };

    /// <param name="free">Areas without plants, for buildings.</param>
    public static SceneObject Build(float left, float right, int seed, params (float From, float To)[] free)
    {
        var scenery = new SceneObject("Scenery");
        var chance = new GameRandom(seed);
        var (behind, before) = (new Row(s_behind, chance), new Row(s_before, chance));
        // Only the plant's x is tested, not its width, so a free area needs some margin around the
        // building. A skipped place draws no picture or size, which means that a change of the
        // free areas also alters the plants to the right of them.
        for (var x = left; x < right; x += chance.Range(3.2f, 7.5f))
            if (!free.Any(stretch => stretch.From < x && x < stretch.To))
                scenery.Children.Add(Stand(behind.Next(x), new Vector3(x, Landscape.Ground + 0.05f, 0.5f), chance));
        // The low plants in front ignore the free areas, so they also grow before buildings.
        for (var x = left; x < right; x += chance.Range(2.2f, 6))
            scenery.Children.Add(Stand(before.Next(x), new Vector3(x, FrontEdge, 0), chance, SortingLayer.Near));
        // The templates are collected at once, so both rows must be complete by now. The name test
        // finds trees and dead trees but not pines, and matches the test by which Stand adds an
        // Animator.
        scenery.Add(new TreeWindSimulation
        {
            _treeTemplates = [.. scenery.Children.Where(static plant => plant.Name.Contains("tree"))],
            _noiseScale = 0.3f, _rotationScale = 0.28f, _scaleRange = 0.012f, gustDelay = 0.07f,
        });
        scenery.Children.Add(Nearest(left, right, chance));
        return scenery;
    }

    /// <summary>Dark grass at the lower edge of the screen. It moves faster than the road.</summary>
    static SceneObject Nearest(float left, float right, GameRandom chance)
    {
        var layer = Landscape.Plane("Nearest", Motion);
        var row = new SceneObject("Row") { Components = { new AtLowerEdge() } };
        layer.Children.Add(row);
        // Positions in the layer are measured as on the strip, but it passes 1.5 times as fast, so
        // it needs 1.5 times the length: -90 to 250 becomes -135 to 375.
        for (var x = left * Motion; x < right * Motion; x += chance.Range(11, 27))
        {
            var size = chance.Range(0.9f, 1.4f);
            row.Children.Add(new SceneObject("Grass")
            {
                Position = new Vector3(x, 0, 0),
                Scale = new Vector3(chance.Chance(0.5f) ? size : -size, size, 1),
                Components = { new SpriteRenderer { Picture = "nature/foreground-1", Layer = SortingLayer.Near, Order = 100 } },
            });
        }
        return layer;
    }

    /// <summary>Keeps the grass at the lower edge when the camera shows more of the ground, as on less wide screens and in close-ups.</summary>
    sealed class AtLowerEdge : Component
    {
        const float Hidden = 0.06f, Lowest = 4;

        protected override void OnLateFrame()
        {
            if (World.Drawing.Camera is not { } camera) return;
            var view = camera.AreaAt(0);
            // How far the camera is below eye height. A higher camera counts as 0, so the grass
            // sinks out of view, and beyond 4 units the row stops following.
            var lower = Math.Clamp(Landscape.EyeHeight - view.Center.Y, 0, Lowest);
            // A camera that sinks by 1 makes this layer rise by 1.5 in the picture, which the
            // Motion term takes back. With a view 10 high and centred at 1.5, the result is 1.5 -
            // 5 - 0 - 0.06 = -3.56, less Ground because the layer's zero is the ground line.
            var edge = Landscape.EyeHeight - view.Height / 2 - Motion * lower - Landscape.Ground - Hidden;
            if (Transform.LocalPosition.Y != edge) Transform.LocalPosition = new(0, edge, 0);
        }
    }

    static SceneObject Stand(string picture, Vector3 place, GameRandom chance, SortingLayer layer = SortingLayer.Default)
    {
        // Half of the plants are mirrored by a negative width below, which gives more variety from
        // the same pictures.
        var size = chance.Range(0.88f, 1.12f);
        var plant = new SceneObject(picture)
        {
            Position = place,
            Scale = new Vector3(chance.Chance(0.5f) ? size : -size, size, 1),
            Components = { new Rig { Figure = picture, Layer = layer, Order = -50, HasRim = true } },
        };
        if (picture.Contains("tree")) plant.Add(new Animator { Controller = s_wind, Speed = chance.Range(0.7f, 1.3f) });
        return plant;
    }

    /// <summary>Shuffles the pictures of each zone, and uses all of them before any appears again.</summary>
    sealed class Row(string[][] zones, GameRandom chance)
    {
        readonly Queue<string>[] _left = [.. zones.Select(static _ => new Queue<string>())];

        public string Next(float x)
        {
            // The graveyard is tested first and so wins over the distance from the centre. Limits
            // belong to the outer zone: x = 60 is already Fields, and 170 is Wilderness.
            var zone = x is > WildsValues.GraveyardLeft and < WildsValues.GraveyardRight ? Graveyard
                : MathF.Abs(x) < VillageEnds ? Village : MathF.Abs(x) < FieldsEnd ? Fields : Wilderness;
            // Each zone keeps its own queue, so leaving a zone and coming back continues the
            // round. The last picture of one round can be the first of the next.
            if (_left[zone].Count == 0)
                foreach (var picture in zones[zone].OrderBy(_ => chance.Value))
                    _left[zone].Enqueue(picture);
            return _left[zone].Dequeue();
        }
    }
}
