/*
 * Checks which touches the physics reports, when it reports them, and how bodies move, stop and
 * are drawn. Most tests place _range, a component that records enters and leaves in order, on an
 * object built by the small helpers at the end, step the world and compare the record. Touches are
 * reported through callbacks during a step, but an exit that is caused by a change from outside is
 * expected within that same call. Since xUnit creates the class anew for each test, _range belongs
 * to one world only.
 */
using System.Numerics;

namespace Fenholt.Engine.Tests;

public class PhysicsTests
{
    readonly Range _range = new();

    /// <summary>
    /// Each way ends the touch without moving the enemy. Layer 7 works because the test clears the
    /// layer rules and lets only layer 0 meet itself.
    /// </summary>
    public static TheoryData<string, Action<SceneObject>> WaysToLeave => new()
    {
        { "deactivated", enemy => enemy.SetActive(false) },
        { "parent deactivated", enemy => enemy.Transform.Parent!.Object.SetActive(false) },
        { "collider disabled", enemy => enemy.Require<Collider>().Enabled = false },
        { "destroyed", enemy => enemy.Destroy() },
        { "collider destroyed", enemy => enemy.Require<Collider>().Destroy() },
        { "moved to another layer", enemy => enemy.Layer = 7 },
        { "body stops colliding", enemy => enemy.Require<Body>().DetectsCollisions = false },
    };

    [Theory]
    [MemberData(nameof(WaysToLeave))]
    public void An_enemy_that_leaves_a_range_is_reported_at_once_and_only_once(string way, Action<SceneObject> leave)
    {
        var enemy = new SceneObject("enemy") { Components = { Box(1, 1), new Body { IsKinematic = true } } };
        // The enemy has a parent because one of the ways deactivates that instead of the enemy,
        // and a body because another way switches it off.
        using var world = TestWorld.With(RangeAt(0), new SceneObject("graveyard") { Children = { enemy } });
        world.Physics.Layers.Clear();
        world.Physics.Layers.Meet(0, [0]);
        world.Run(0.1f);
        Assert.Equal(["+enemy"], _range.News);

        leave(enemy);
        // No step has run since the change, so the exit has to be reported inside the call. The
        // run after it must not report the same exit again.
        Assert.True(_range.News is ["+enemy", "-enemy"], way);
        world.Run(0.1f);
        Assert.Equal(2, _range.News.Count);
    }

    [Fact]
    public void A_range_that_is_activated_again_detects_what_is_inside_it()
    {
        var range = RangeAt(0);
        using var world = TestWorld.With(range, BoxAt("unit", 1));
        world.Run(0.1f);
        // Deactivating the range itself also ends its touches at once, which lets the same unit
        // enter a second time later.
        range.SetActive(false);
        Assert.Equal(["+unit", "-unit"], _range.News);
        range.SetActive(true);
        world.Run(0.1f);
        Assert.Equal(["+unit", "-unit", "+unit"], _range.News);
    }

    /// <summary>Changes colliders at random, between the steps and during their callbacks.</summary>
    [Fact]
    public void Touch_callbacks_match_the_overlaps_after_random_changes()
    {
        // The fixed seed makes a failure repeatable.
        var random = new Random(1);
        // While this is true Shake makes changes, both between the steps and from the callbacks
        // within a step.
        var isBusy = true;
        // Assigned before the real array because the callbacks below capture the variable, which
        // C# allows only once it has a value.
        SceneObject[] all = [];
        all = [.. Enumerable.Range(0, 24).Select(_ => new SceneObject { Components = { Box(2, 2), new Neighbours { Told = () => Shake(0.1) } } })];
        using var world = TestWorld.With(all);
        world.Physics.Layers.Clear();
        // Together the rules connect 0 with 0 and 1, and 2 with 1 and 2. The pairs 0 with 2 and 1
        // with 1 ignore each other, and Touch repeats this table by hand.
        world.Physics.Layers.Meet(0, [0, 1]);
        world.Physics.Layers.Block(2, [1, 2]);
        for (var round = 0; round < 2000; round++)
        {
            isBusy = true;
            for (var i = 0; i < 3; i++) Shake(1);
            world.Step(GameTime.PhysicsStep);
            isBusy = false;
            // A quiet step after the busy one lets the reports catch up with changes that were
            // made during callbacks.
            world.Step(GameTime.PhysicsStep);
            foreach (var thing in all)
                Assert.Equal(all.Select(other => Touch(thing, other) ? 1 : 0), all.Select(other => thing.Require<Neighbours>().Count.GetValueOrDefault(other)));
        }

        void Shake(double chance)
        {
            // A chance of 1 always passes, as NextDouble stays below 1. The callbacks use 0.1, so
            // a change that causes further callbacks does not go on in an endless chain.
            if (!isBusy || random.NextDouble() > chance) return;
            var thing = all[random.Next(all.Length)];
            var box = thing.Require<BoxCollider>();
            switch (random.Next(6))
            {
                case 0: thing.SetActive(!thing.Active); break;
                case 1: box.Enabled = !box.Enabled; break;
                case 2: thing.Layer = random.Next(3); break;
                case 3: box.Size = new(random.Next(1, 5)); break;
                case 4: box.IsTrigger = !box.IsTrigger; break;
                // Whole positions and sizes make edges coincide often: a box of size 2 at 0 ends
                // at 1, where one of size 2 at 2 begins.
                default: thing.Transform.Position = new(random.Next(12), random.Next(4), 0); break;
            }
        }

        bool Touch(SceneObject a, SceneObject b)
        {
            var (one, other) = (a.Require<Collider>(), b.Require<Collider>());
            // The pattern has to stay in line with the Meet and Block calls above. It is written
            // for both orders of a pair, since each side is compared on its own.
            return a != b && one.IsPresent && other.IsPresent && (a.Layer, b.Layer) is (0, < 2) or (1, not 1) or (2, > 0) && one.Bounds.Overlaps(other.Bounds);
        }
    }

    [Fact]
    public void The_end_of_a_scene_reports_no_exits()
    {
        using var world = TestWorld.With(BoxAt("hero", 1), RangeAt(0));
        world.Run(0.1f);
        world.Scenes.CloseAll();
        // The hero was still inside when the scene closed, yet no "-hero" may follow.
        Assert.Equal(["+hero"], _range.News);
    }

    [Fact]
    public void A_lasting_touch_is_reported_in_every_step_even_to_a_disabled_component()
    {
        var pit = new Pit { Enabled = false };
        using var world = TestWorld.With(new SceneObject { Components = { Trigger(4, 4), pit } }, BoxAt("zombie", 1));
        // The step in which the touch begins counts as well, so five steps give five calls.
        for (var i = 0; i < 5; i++) world.Step(GameTime.PhysicsStep);
        Assert.Equal(5, pit.Burns);
    }

    [Fact]
    public void A_component_that_destroys_itself_when_touched_does_not_skip_the_others()
    {
        // The component that destroys itself stands before _range, which must still hear of the
        // same touch.
        var plate = new SceneObject { Components = { Trigger(1, 1), new Touching { Entered = static (self, _) => self.Destroy() }, _range } };
        using var world = TestWorld.With(plate, BoxAt("hero", 0));
        world.Run(0.1f);
        Assert.Equal(["+hero"], _range.News);
    }

    [Fact]
    public void An_arrow_that_is_deactivated_by_its_first_hit_hits_nothing_else()
    {
        var hits = new List<string>();
        var arrow = new SceneObject("arrow") { Components = { Trigger(1, 1), new Touching
        {
            Entered = (self, other) =>
            {
                hits.Add(other.Object.Name);
                self.Object.SetActive(false);
            },
        } } };
        // At the start the arrow spans -0.5 to 0.5 and overlaps both boxes, so the second hit is
        // already due when the first callback deactivates it.
        using var world = TestWorld.With(BoxAt("first", -0.2f), BoxAt("second", 0.2f), arrow);
        world.Run(0.1f);
        Assert.Equal(["first"], hits);
    }

    [Fact]
    public void Only_layers_that_meet_detect_each_other_and_only_blocking_ones_stop_a_body()
    {
        const int hero = 1, grave = 2, wall = 3, friend = 4;
        var walker = new SceneObject("hero")
        {
            Layer = hero,
            Components =
            {
                Box(1, 2),
                new Body { UseGravity = false },
                _range,
                new Doing { EachPhysicsStep = self => self.Position += new Vector3(0.1f, 0, 0) },
            },
        };
        // The friend is on a layer without any rule and must leave no trace in the record,
        // although the hero walks straight through it.
        using var world = TestWorld.With(walker, BoxAt("friend", 2, friend), BoxAt("grave", 4, grave), BoxAt("wall", 8, wall));
        world.Physics.Layers.Clear();
        world.Physics.Layers.Meet(hero, [grave]);
        world.Physics.Layers.Block(wall, [hero]);
        world.Run(3);

        Assert.Equal(["+grave", "-grave", "+|wall"], _range.News);
        // The wall begins at 7.5 and the hero is 0.5 wide to each side, so he stops at 7 while his
        // callback keeps pushing him on.
        Assert.Equal(7, walker.Position.X, 0.02f);
        Assert.Equal(0, walker.Position.Y);
    }

    [Theory]
    [InlineData(1, 3, true)]
    [InlineData(1, -3, false)]
    [InlineData(-1, 3, false)]
    [InlineData(-1, -3, true)]
    public void A_range_in_front_turns_with_its_owner(float facing, float enemyX, bool noticed)
    {
        var owner = new SceneObject("owner")
        {
            Scale = new Vector3(facing, 1, 1),
            Components = { Box(1, 1) },
            Children = { new SceneObject("range") { Components = { new BoxCollider { IsTrigger = true, Center = new Vector3(3, 0, 0) }, _range } } },
        };
        using var world = TestWorld.With(owner, BoxAt("enemy", enemyX));
        world.Run(0.1f);
        Assert.Equal(noticed ? ["+enemy"] : [], _range.News);
    }

    [Theory]
    [InlineData(1.9f, 0, true)]
    [InlineData(2.1f, 0, false)]
    [InlineData(2.1f, 45, true)]
    public void A_box_query_reaches_half_extents_to_each_side(float edge, float angle, bool found)
    {
        const int obstacle = 5;
        // The unit lies inside the box too, but its layer is not asked for, so it must not raise
        // the count.
        using var world = TestWorld.With(BoxAt("obstacle", edge + 0.5f, obstacle), BoxAt("unit", 0));
        var hits = new Collider[10];
        var count = world.Physics.OverlapBox(Vector3.Zero, new Vector3(2, 1, 1), [obstacle], hits, angle);
        Assert.Equal(found ? 1 : 0, count);
    }

    [Fact]
    public void A_query_uses_the_current_positions()
    {
        var unit = BoxAt("unit", 50);
        using var world = TestWorld.With(unit);
        world.Run(0.1f);
        // No step follows the move, so a query that relied on the positions of the last step would
        // still see the unit at 50.
        unit.Transform.Position = Vector3.Zero;
        Assert.Equal(1, world.Physics.OverlapBox(Vector3.Zero, Vector3.One / 2, LayerMask.All, new Collider[2]));
    }

    [Fact]
    public void A_thrown_part_flies_its_parabola_then_comes_to_rest_on_the_ground()
    {
        var part = new SceneObject("part") { Position = new Vector3(0, 10, 0), Components = { Box(1, 1), new Body { Mass = 2 }, _range } };
        var ground = new SceneObject("ground") { Position = new Vector3(0, -5, 0), Components = { Box(1000, 10) } };
        using var world = TestWorld.With(part, ground);
        var body = part.Require<Body>();
        // Divided by the mass of 2, this gives a velocity of 5 to the right and 2 upwards. After
        // one second that makes x = 5 and y = 10 + 2 - 4.905, about 7.1.
        body.AddImpulse(new Vector3(10, 4, 0));
        body.AddTorque(10);

        world.Run(1);
        Assert.Equal(5, part.Position.X, 0.11f);
        Assert.Equal(10 + 2 - 9.81f / 2, part.Position.Y, 0.2f);

        world.Run(5);
        // The part lands after about 1.6 seconds, so it has had over four seconds to settle. The
        // ground's centre at -5 and height of 10 put its top at 0.
        var rested = part.Position;
        Assert.Equal(Vector3.Zero, body.Velocity);
        Assert.Equal(0, body.Spin);
        Assert.Equal(0, part.Require<Collider>().Bounds.MinY, 0.02f);
        world.Run(1);
        Assert.Equal(rested, part.Position);
        // A single entry means that the contact, once made, was never lost and found again.
        Assert.Equal(["+|ground"], _range.News);
    }

    [Fact]
    public void Physics_objects_are_drawn_smoothly_without_changing_their_positions()
    {
        var walker = new SceneObject { Components = { new Body { UseGravity = false, Velocity = new Vector3(6, 0, 0) } } };
        using var world = TestWorld.With(walker);
        world.Run(0.5f);
        var last = float.NaN;
        for (var frame = 0; frame < 20; frame++)
        {
            world.Step(TestWorld.Frame);
            var place = walker.Position;
            float drawn;
            // Show moves the objects to their drawn places only until it is disposed, so the
            // position is read inside the block and checked again after it.
            using (world.Motion.Show()) drawn = walker.Position.X;
            // Every frame must advance the drawing by the same amount, whether or not a physics
            // step fell into it. The first frame has no predecessor and only sets last.
            if (frame > 0) Assert.Equal(6 * TestWorld.Frame, drawn - last, 1e-3f);
            Assert.Equal(place, walker.Position);
            last = drawn;
        }
    }

    /// <summary>
    /// Reaches 2 units to each side of x. It holds the shared _range, so it is used once per test.
    /// </summary>
    SceneObject RangeAt(float x) => new("range")
    {
        Position = new Vector3(x, 0, 0),
        Components = { Trigger(4, 4), _range },
    };

    static SceneObject BoxAt(string name, float x, int layer = 0) =>
        new(name) { Position = new Vector3(x, 0, 0), Layer = layer, Components = { Box(1, 1) } };

    static BoxCollider Box(float width, float height) => new() { Size = new Vector3(width, height, 1) };
    static BoxCollider Trigger(float width, float height) => new() { Size = new Vector3(width, height, 1), IsTrigger = true };

    /// <summary>Records the objects that enter and leave. Contacts are marked with a bar.</summary>
    sealed class Range : Component
    {
        public List<string> News { get; } = [];

        protected override void OnTriggerEnter(Collider other) => News.Add($"+{other.Object.Name}");
        protected override void OnTriggerExit(Collider other) => News.Add($"-{other.Object.Name}");
        protected override void OnContactEnter(Collider other) => News.Add($"+|{other.Object.Name}");
        protected override void OnContactExit(Collider other) => News.Add($"-|{other.Object.Name}");
    }

    sealed class Neighbours : Component
    {
        public required Action Told { get; init; }

        /// <summary>The number of enters minus the number of exits for each object.</summary>
        public Dictionary<SceneObject, int> Count { get; } = [];

        protected override void OnTriggerEnter(Collider other) => Add(other, 1);
        protected override void OnContactEnter(Collider other) => Add(other, 1);
        protected override void OnTriggerExit(Collider other) => Add(other, -1);
        protected override void OnContactExit(Collider other) => Add(other, -1);

        void Add(Collider other, int change)
        {
            Count[other.Object] = Count.GetValueOrDefault(other.Object) + change;
            // Called after the count is updated, because it may change colliders and so lead back
            // into Add.
            Told();
        }
    }

    sealed class Pit : Component
    {
        public int Burns { get; private set; }

        protected override void OnTriggerStay(Collider other) => Burns++;
    }

    sealed class Touching : Component
    {
        public required Action<Component, Collider> Entered { get; init; }

        protected override void OnTriggerEnter(Collider other) => Entered(this, other);
    }
}
