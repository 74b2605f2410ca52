/*
 * Checks how a Movement speeds up, arrives at a destination and stops at the bounds of the map.
 * Walker makes one with fixed numbers, and each test puts it alone into a world, gives it orders
 * and steps the time.
 */
using System.Numerics;
using Fenholt.Engine;
using Fenholt.Level;

namespace Fenholt.Tests.Level;

public class MovementTests
{
    static Movement Walker() => new() { maxSpeed = 4, acceleration = 12.5f, deceleration = 20, yOffset = -4 };

    [Fact]
    public void Speeds_up_step_by_step_and_keeps_its_height()
    {
        var walker = Walker();
        using var world = TestLevel.With(new SceneObject { Components = { walker } });
        walker.GoRight();
        for (var i = 0; i < 15; i++) world.Step(GameTime.PhysicsStep);
        // 15 physics steps make 0.3 s, and 12.5 * 0.3 = 3.75, which is still below the top speed
        // of 4.
        Assert.Equal(3.75f, walker.speed, 3);
        world.Run(1);
        Assert.Equal(4, walker.speed, 3);
        Assert.Equal(-4, walker.Position.Y);
    }

    [Fact]
    public void Tells_an_arrival_once_and_turns_back_after_overshooting()
    {
        var (walker, arrivals) = (Walker(), 0);
        using var world = TestLevel.With(new SceneObject { Components = { walker } });
        walker.OnReachedDestination.AddListener(() => arrivals++);
        for (var i = 0; i < 300; i++)
        {
            // The order is repeated in each frame, yet the arrival may be told only once.
            walker.MoveTo(new Vector3(-3, 0, 0), freezeRotation: false);
            world.Step(TestLevel.Frame);
        }
        Assert.Equal(1, arrivals);
        Assert.InRange(walker.Position.X, -3.2f, -2.8f);
        Assert.Equal(-1, walker.Transform.LocalScale.X);
    }

    [Fact]
    public void The_end_of_the_map_holds_and_counts_as_arrival()
    {
        var (walker, arrivals) = (Walker(), 0);
        using var world = TestLevel.With(new SceneObject { Components = { walker } });
        walker.SetBounds(-1, 1);
        walker.OnReachedDestinationOneShot = () => arrivals++;
        walker.GoRight();
        // Without the bound he would get about 3.4 far in this second: 0.64 while speeding up and
        // 2.72 at full speed.
        world.Run(1);
        Assert.Equal(1, walker.Position.X, 2);
        Assert.Equal(1, arrivals);
    }
}
