/*
 * Checks how a character speeds up, arrives, stops at limits, patrols and falls, mostly with the
 * same Walker settings so that distances and times can be worked out by hand. Some tests give one
 * order and let the world run, others repeat the order before each frame as a controller would.
 * Arrivals are counted through the events of Movement, so listeners are attached before the world
 * runs. Zones and fences act through their trigger boxes and change the limits of the walker
 * inside them.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

public class MovementTests
{
    /// <summary>
    /// The object itself is created at height 0, so a walker found at -4 has been put there by its
    /// YOffset.
    /// </summary>
    static Movement Walker() => new() { MaxSpeed = 4, Acceleration = 12.5f, deceleration = 20, YOffset = -4 };

    [Fact]
    public void Speeds_up_step_by_step_and_keeps_its_height()
    {
        var walker = Walker();
        using var world = TestLevel.With(new SceneObject { Components = { walker } });
        walker.GoRight();
        for (var i = 0; i < 15; i++) world.Step(GameTime.PhysicsStep);
        // 15 steps of 0.02 seconds at 12.5 give 15 * 0.02 * 12.5 = 3.75, still below the maximum
        // of 4.
        Assert.Equal(3.75f, walker.speed, 3);
        world.Run(1);
        Assert.Equal(4, walker.speed, 3);
        Assert.Equal(-4, walker.Position.Y);
    }

    [Fact]
    public void Reports_an_arrival_once_and_turns_back_after_overshooting()
    {
        var (walker, arrivals) = (Walker(), 0);
        using var world = TestLevel.With(new SceneObject { Components = { walker } });
        walker.OnReachedDestination.AddListener(() => arrivals++);
        for (var i = 0; i < 300; i++)
        {
            // The order is given again in each frame, even after the arrival, and must not raise
            // the event a second time.
            walker.MoveTo(new Vector3(-3, 0, 0), freezeRotation: false);
            world.Step(TestLevel.Frame);
        }
        Assert.Equal(1, arrivals);
        Assert.InRange(walker.Position.X, -3.2f, -2.8f);
        // The walker went from 0 to the left, which leaves it mirrored.
        Assert.Equal(-1, walker.Transform.LocalScale.X);
    }

    [Fact]
    public void The_end_of_the_map_stops_a_character_and_counts_as_arrival()
    {
        var (walker, arrivals) = (Walker(), 0);
        using var world = TestLevel.With(new SceneObject { Components = { walker } });
        walker.SetBounds(-1, 1);
        walker.OnReachedDestinationOneShot += () => arrivals++;
        walker.GoRight();
        world.Run(1);
        // The walker was told only to go right, so the bound at 1 is the one thing that can end
        // its run.
        Assert.Equal(1, walker.Position.X, 2);
        Assert.Equal(1, arrivals);
    }

    [Fact]
    public void Characters_do_not_run_on_the_spot_at_the_end_of_a_room()
    {
        var (walker, follower) = (Walker(), Walker());
        using var world = TestLevel.With(new SceneObject { Components = { walker } }, new SceneObject { Components = { follower } });
        walker.SetBounds(-1, 1);
        follower.SetBounds(-1, 1);
        for (var i = 0; i < 150; i++)
        {
            // The destination at 3 lies beyond the bound at 1 and can never be reached. The two
            // walkers differ in the distance at which they count as arrived: the default and 0.
            walker.MoveTo(new Vector3(3, 0, 0), freezeRotation: false);
            follower.MoveTo(new Vector3(3, 0, 0), distance: 0, freezeRotation: false);
            // Read after the new order and before the step, because an order that set the
            // direction again would start the running animation at the wall.
            if (i > 100) Assert.Equal((MovementDirection.Stand, MovementDirection.Stand), (walker.Direction, follower.Direction));
            world.Step(TestLevel.Frame);
        }
    }

    [Fact]
    public void A_patrol_goes_round_all_its_points()
    {
        var (walker, reached) = (Walker(), new List<int>());
        var points = new[] { 1f, 3, -1 }.Select(x => new SceneObject { Position = new(x, -4, 0) }).ToArray();
        using var world = TestLevel.With([.. points, new SceneObject
        {
            Components = { walker, new Patrolling { points = Array.ConvertAll(points, point => point.Transform) } },
        }]);
        walker.OnReachedDestination.AddListener(() => reached.Add((int)MathF.Round(walker.Position.X)));
        // The first five arrivals take a walk of 1 + 2 + 4 + 2 + 2 = 11 units, which leaves ample
        // time within 8 seconds at a speed of 4. Fewer than five would make the slice below throw.
        world.Run(8);
        Assert.Equal([1, 3, -1, 1, 3], reached[..5]);
    }

    /// <summary>The room ends at 10. A fence at 4 blocks acceleration to the right.</summary>
    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 4.5f)]
    public void Zones_limit_a_character_only_while_it_is_inside(bool isFenced, float end)
    {
        var walker = Walker();
        // At 20 wide around the origin, the room ends at 10 on the right.
        var room = new BoxCollider { IsTrigger = true, Size = new(20, 10, 1) };
        using var world = TestLevel.With(
            new SceneObject { Layer = CollisionLayers.Player, Components = { walker, new BoxCollider { Size = new(0.5f, 3, 1) } } },
            new SceneObject { Layer = CollisionLayers.Zone, Components = { room, new MoveZone { col = room } } },
            new SceneObject
            {
                Active = isFenced,
                Position = new(5, -4, 0),
                Layer = CollisionLayers.Zone,
                Components = { new BoxCollider { IsTrigger = true, Size = new(2, 4, 1) }, new PlayerMoveBlocker { blockDirection = BlockDirection.Right } },
            });
        for (var i = 0; i < 300; i++)
        {
            walker.GoRight();
            world.Step(TestLevel.Frame);
        }
        // The fence begins at 4 but only stops the acceleration. From a speed of 4, braking at 20
        // still takes 4 * 4 / (2 * 20) = 0.4 units, hence an end a little beyond 4.
        Assert.Equal(end, walker.Position.X, 0.4f);

        walker.GoLeft();
        world.Run(0.6f);
        // Walking left has taken the character out of the fence, so the block must be lifted
        // again.
        Assert.Equal(BlockDirection.None, walker.BlockDirection);
        room.Enabled = false;
        // Disabling the room must release its limits at once, without another step, and give back
        // the far wider ones.
        Assert.True(walker.minX < -600);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(120)]
    public void A_fall_from_a_tower_takes_half_a_second_at_any_frame_rate(int frames)
    {
        var (fall, hasLanded, seconds) = (new Fall { step = 0.2f }, false, 0f);
        using var world = TestLevel.With(new SceneObject { Position = new(0, 6, 0), Components = { new Movement { Enabled = false }, fall } });
        fall.OnFallEnd.Bind(() => hasLanded = true);
        fall.FallDown();
        // The limit of 2 seconds ends the loop if the landing never comes. The time is known only
        // to one frame, which is 0.033 seconds at 30 frames and so within the tolerance of 0.05.
        for (; !hasLanded && seconds < 2; seconds += 1f / frames) world.Step(1f / frames);
        Assert.Equal(0.5f, seconds, 0.05f);
    }
}
