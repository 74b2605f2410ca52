/*
 * Checks two ways of spotting enemies: LightWeightSpotRange, which keeps track of what enters and
 * leaves its trigger, and CastSpotRange, which looks along its box. xUnit creates the class anew
 * for each case, so the shared range, zombie and exit counter start fresh. The tests of the first
 * kind begin with RunWith, which puts range and zombie in the same place and lets the zombie be
 * noticed.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

public class SpotRangeTests
{
    readonly LightWeightSpotRange _range = new() { layers = [CollisionLayers.Enemy] };
    readonly SceneObject _zombie = new() { Layer = CollisionLayers.Enemy, Components = { new BoxCollider() } };
    int _exits;

    [Fact]
    public void An_obstacle_that_changes_its_layer_leaves_the_range()
    {
        using var world = RunWith(new BoxCollider { IsTrigger = true }, _range);
        Assert.True(_range.CollidedWithObstacle);

        _zombie.Layer = CollisionLayers.Loose;
        // No step has run since the change, so the range must notice it at once.
        Assert.False(_range.CollidedWithObstacle);
        Assert.Equal(0, _range.spottedCount);
        Assert.Equal(1, _exits);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_disabled_range_forgets_its_contents_without_events(bool colliderFirst)
    {
        var box = new BoxCollider { IsTrigger = true };
        // The two cases swap the order of the components, since the result must not depend on
        // whether the collider or the range is switched off first.
        using var world = colliderFirst ? RunWith(box, _range) : RunWith(_range, box);

        _range.Object.SetActive(false);
        Assert.False(_range.CollidedWithObstacle);
        Assert.Equal(0, _range.spottedCount);
        Assert.Equal(0, _exits);

        _range.Object.SetActive(true);
        // The zombie never moved, so the range has to find it anew after being switched on.
        world.Run(0.1f);
        Assert.Equal(1, _range.spottedCount);
    }

    /// <summary>The zombie is 1 wide, so its edge is half a unit nearer than its centre.</summary>
    [Theory]
    [InlineData(1, 3.4f, true)]
    [InlineData(1, 3.6f, false)]
    [InlineData(1, -1.6f, false)]
    [InlineData(-1, -3.4f, true)]
    public void A_cast_range_reaches_as_far_to_each_side_as_its_box_is_wide(int facing, float zombieX, bool isSeen)
    {
        var range = new CastSpotRange { layers = [CollisionLayers.Enemy] };
        using var world = TestLevel.With(
            new SceneObject { Position = new(zombieX, 0, 0), Layer = CollisionLayers.Enemy, Components = { new BoxCollider() } },
            new SceneObject
            {
                Scale = new(facing, 1, 1),
                Layer = CollisionLayers.Sense,
                Components = { new BoxCollider { IsTrigger = true, Size = new(2, 1, 1), Center = new(1, 0, 0) }, range },
            });
        world.Run(0.1f);
        Assert.Equal((isSeen, isSeen ? 1 : 0), (range.CollidedWithObstacle, range.targetCount));
    }

    /// <summary>
    /// Components must include _range. Call it once per test, as each call adds another listener to
    /// the exit counter, and dispose of the returned world.
    /// </summary>
    World RunWith(params Component[] components)
    {
        _range.OnExit += () => _exits++;
        var world = TestLevel.With(_zombie, new SceneObject { Layer = CollisionLayers.Sense, Components = { components } });
        world.Run(0.1f);
        return world;
    }
}
