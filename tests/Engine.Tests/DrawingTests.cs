/*
 * Composes small worlds into a frame and compares what comes out with the expected order, post
 * values, positions or quad count. Most tests build objects with Thing, whose Noted renderer adds
 * its name to the shared _drawn list when it is drawn, so the list shows both what was drawn and
 * in which order. xUnit makes a new instance of the class for each test, so no names carry over
 * between tests. A test that composes twice and compares names must empty the list in between,
 * which Taken does.
 */
using System.Numerics;

namespace Fenholt.Engine.Tests;

public class DrawingTests
{
    readonly List<string> _drawn = [];
    readonly Frame _frame = new();

    [Fact]
    public void Renderers_are_sorted_by_layer_order_distance_and_age()
    {
        // Layer outranks order, order outranks distance, and age decides last. The sky comes first
        // despite its order of 100, and z 9 with order 1 comes after z 0 with order 0. "far" at z
        // 3 precedes "first" and "second", which tie and keep their order of creation.
        var world = TestWorld.With(
            View(),
            Thing("first"),
            Thing("second"),
            Thing("far", z: 3),
            Thing("low order", order: -1),
            Thing("far but high order", z: 9, order: 1),
            Thing("sky", layer: SortingLayer.Sky, order: 100));
        world.Compose(_frame);
        Assert.Equal(["sky", "low order", "far", "first", "second", "far but high order"], _drawn);
    }

    [Fact]
    public void A_group_sorts_as_one_entry_until_it_is_disabled()
    {
        // While the group is enabled, its order of 1 places the whole figure between tree (0) and
        // bush (2), and the orders 5 and -5 count only inside it. Once disabled, the four sort by
        // their own orders: -5, 0, 2, 5.
        var group = new SortingGroup { Order = 1 };
        var figure = new SceneObject("Figure") { Components = { group }, Children = { Thing("hand", order: 5), Thing("body", order: -5) } };
        var world = TestWorld.With(View(), figure, Thing("tree"), Thing("bush", order: 2));
        world.Compose(_frame);
        Assert.Equal(["tree", "body", "hand", "bush"], Taken());

        group.Enabled = false;
        world.Compose(_frame);
        Assert.Equal(["body", "tree", "bush", "hand"], Taken());
    }

    [Fact]
    public void The_lowest_quality_omits_vignette_and_contrast_but_keeps_saturation()
    {
        var world = TestWorld.With(View(), new SceneObject { Components = { new PostVolume { Profile = new() { Vignette = 0.8f, Saturation = 0.2f } } } });
        world.Compose(_frame);
        // The profile leaves contrast unset, so 0.25 is the value that applies without one.
        Assert.Equal((0.8f, 0.25f, 0.2f), (_frame.Post.Vignette, _frame.Post.Contrast, _frame.Post.Saturation));

        world.Drawing.Quality = 0;
        world.Compose(_frame);
        Assert.Equal((0, 0, 0.2f), (_frame.Post.Vignette, _frame.Post.Contrast, _frame.Post.Saturation));
    }

    [Fact]
    public void Moving_to_another_parent_changes_the_group()
    {
        var (hand, sword) = (new SceneObject("Hand") { Components = { new SortingGroup { Order = 1 } } }, Thing("sword", order: -9));
        var world = TestWorld.With(View(), hand, sword, Thing("tree"));
        world.Compose(_frame);
        Assert.Equal(["sword", "tree"], Taken());

        // Inside the group the sword's order of -9 no longer competes with the tree. The group's
        // order of 1 does, so the sword moves behind it in the list.
        sword.Transform.SetParent(hand.Transform);
        world.Compose(_frame);
        Assert.Equal(["tree", "sword"], Taken());
    }

    [Fact]
    public void Only_what_the_camera_sees_is_drawn()
    {
        // Bounds reach half a unit to each side, so "edge" begins at x 16.7 and "beyond" at 17.5,
        // and the border of the view at z 0 must lie between them. The view widens with distance,
        // which is why x 30 is visible at z 26.
        var world = TestWorld.With(View(), Thing("edge", x: 17.2f), Thing("beyond", x: 18), Thing("far away", x: 30, z: 26), Thing("behind", z: -30));
        world.Compose(_frame);
        Assert.Equal(["far away", "edge"], _drawn);
    }

    [Fact]
    public void Points_convert_to_the_screen_and_back()
    {
        var camera = new Camera();
        var world = TestWorld.With(new SceneObject("Camera") { Components = { camera } });
        camera.Position = new Vector3(3, 2, -26);
        camera.Transform.LocalRotation = Angles.Euler(4, -7, 2);
        var point = new Vector3(-5, 1, 4);
        // A screen point stands for a whole line into the scene, so atZ must equal the point's own
        // z of 4 to get the same point back.
        var back = camera.ScreenToWorld(camera.WorldToScreen(point), atZ: 4);
        Assert.True(Vector3.Distance(point, back) < 0.001f, $"{back}");
        var middle = camera.WorldToScreen(camera.Position + Vector3.Transform(Vector3.UnitZ, camera.Transform.Rotation));
        Assert.True(Vector2.Distance(world.Drawing.ScreenSize / 2, middle) < 0.01f, $"{middle}");
    }

    [Fact]
    public void A_steady_frame_allocates_nothing()
    {
        var things = new List<SceneObject> { View() };
        // The x values run from -15 to 14 and from -10 to 9, so no square is culled and 300 groups
        // of two give the 600 quads expected below.
        for (var i = 0; i < 300; i++)
            things.Add(new SceneObject { Components = { new SortingGroup() }, Children = { Square(i % 30 - 15), Square(i % 20 - 10) } });
        var world = TestWorld.With([.. things]);
        // These frames let buffers grow to their final size before allocations are measured.
        for (var i = 0; i < 3; i++) world.Compose(_frame);

        Assert.Equal(0, Garbage.Of(() => world.Compose(_frame)));
        Assert.Equal(600, _frame.Quads.Count);
    }

    [Fact]
    public void Drawing_does_not_change_the_positions_of_physics_objects()
    {
        var runner = Thing("runner");
        runner.Add(new Doing { EachPhysicsStep = doing => doing.Position += Vector3.UnitX });
        var world = TestWorld.With(View(), runner);
        world.Step(0.03f);
        world.Compose(_frame);
        Assert.Equal(Vector3.UnitX, runner.Transform.Position);
    }

    [Fact]
    public void Pictures_never_overlap_in_the_atlas()
    {
        var atlas = new Atlas();
        // The fixed seed repeats the same sizes in each run, multiples of 4 from 4 to 316.
        var chance = new Random(3);
        for (var i = 0; i < 400; i++)
        {
            var (width, height) = (4 * chance.Next(1, 80), 4 * chance.Next(1, 80));
            atlas.Add(Raster.From(width, height, new byte[width * height * 4]));
        }
        var places = new List<(int Page, Rect Area)>();
        while (atlas.TryTakeUpload(out var upload))
            places.Add((upload.Page, new Rect(upload.X, upload.Y, upload.Raster.Width, upload.Raster.Height)));
        for (var a = 0; a < places.Count; a++)
            for (var b = 0; b < a; b++)
                Assert.False(places[a].Page == places[b].Page && places[a].Area.Overlaps(places[b].Area), $"{places[a]} {places[b]}");
        Assert.All(places, place => Assert.True(place.Area.Right <= atlas.PageSize && place.Area.Top <= atlas.PageSize));
    }

    static SceneObject View()
    {
        var camera = new SceneObject("Camera") { Components = { new Camera() } };
        camera.Transform.LocalPosition = new Vector3(0, 0, -Camera.UsualDistance);
        return camera;
    }

    static SceneObject Square(float x)
    {
        var square = new SceneObject("Square") { Components = { new SpriteRenderer { Sprite = new Atlas().White } } };
        square.Transform.LocalPosition = new Vector3(x, 0, 0);
        return square;
    }

    SceneObject Thing(string name, int order = 0, float x = 0, float z = 0, SortingLayer layer = SortingLayer.Default)
    {
        var thing = new SceneObject(name) { Components = { new Noted(_drawn) { Order = order, Layer = layer } } };
        thing.Transform.LocalPosition = new Vector3(x, 0, z);
        return thing;
    }

    /// <summary>
    /// Copies the names before clearing, so the result survives and the next Compose starts from an
    /// empty list.
    /// </summary>
    string[] Taken()
    {
        var drawn = _drawn.ToArray();
        _drawn.Clear();
        return drawn;
    }

    sealed class Noted(List<string> drawn) : Renderer
    {
        /// <summary>
        /// A unit square centred on the object, which the culling test relies on for its limits.
        /// </summary>
        public override Rect LocalBounds => new(-0.5f, -0.5f, 1, 1);
        protected internal override void Draw(QuadBatch quads) => drawn.Add(Object.Name);
    }
}
