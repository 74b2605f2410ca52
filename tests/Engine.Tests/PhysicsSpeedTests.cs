/*
 * Measures the time and the allocations of single physics steps in a world of 150 pacing
 * characters and 60 flying arrows. The world first runs for a minute, then 2000 steps are timed
 * one by one, and the test fails on any allocated byte, on an unlikely number of neighbours or on
 * a slow median.
 */
using System.Diagnostics;
using System.Numerics;
using Xunit.Abstractions;

namespace Fenholt.Engine.Tests;

[Trait("Category", "Slow")]
public class PhysicsSpeedTests(ITestOutputHelper output)
{
    const int Sense = 1, Unit = 2, Arrow = 3, Enemy = 4;

    /// <summary>A crowd in a fight: each character detects about five neighbours, and some of them change all the time.</summary>
    [Fact]
    public void A_physics_step_with_a_crowd_is_fast_and_allocates_nothing()
    {
        var roots = Enumerable.Range(0, 150).Select(Character).Concat(Enumerable.Range(0, 60).Select(FlyingArrow));
        using var world = TestWorld.With([.. roots]);
        world.Physics.Layers.Clear();
        world.Physics.Layers.Meet(Sense, [Unit]);
        // No object here is on the Enemy layer, so the arrows add moving bodies but no touches.
        world.Physics.Layers.Meet(Arrow, [Enemy]);
        world.Run(60);

        var steps = new double[2000];
        // Read after the array is created and again before the LINQ and the output below, so that
        // only the loop is counted.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < steps.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            world.Step(GameTime.PhysicsStep);
            steps[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        // Sorting makes index 1000 the median and index 1980 the 99% mark.
        Array.Sort(steps);
        var inSight = world.Scenes.Open.SelectMany(scene => scene.FindAll<Watch>()).Average(watch => watch.Count);
        output.WriteLine($"median {steps[steps.Length / 2]:0.000} ms, 99% {steps[steps.Length * 99 / 100]:0.000} ms, in sight {inSight:0.0}");

        Assert.Equal(0, allocated);
        Assert.InRange(inSight, 4, 8);
        Assert.True(steps[steps.Length / 2] < 2, "a step takes more than 2 ms");
    }

    /// <summary>
    /// Units start 1 apart and a sensor meets a unit when their centres are less than 3 + 0.5
    /// apart. Five different speeds keep the neighbours changing.
    /// </summary>
    static SceneObject Character(int index) => new($"unit {index}")
    {
        Position = new Vector3(index, 0, 0),
        Layer = Unit,
        Components = { new BoxCollider { Size = new Vector3(1, 3, 1) }, new Pacing { Speed = 1 + index % 5 } },
        Children =
        {
            new SceneObject("near") { Layer = Sense, Components = { new BoxCollider { Size = new Vector3(6, 4, 1), IsTrigger = true }, new Watch() } },
            new SceneObject("far") { Layer = Sense, Components = { new BoxCollider { Size = new Vector3(6, 4, 1), IsTrigger = true }, new Watch() } },
        },
    };

    static SceneObject FlyingArrow(int index) => new($"arrow {index}")
    {
        Position = new Vector3(index * 2.5f, 0, 0),
        Layer = Arrow,
        Components = { new BoxCollider { IsTrigger = true }, new Body { UseGravity = false, Velocity = new Vector3(0.1f, 0, 0) } },
    };

    sealed class Pacing : Component
    {
        public float Speed { get; set; }
        float _home;

        protected override void OnCreated() => _home = Position.X;

        protected override void OnPhysicsStep()
        {
            // Points the speed towards home instead of flipping it, so a unit that is still too
            // far out in the next step does not turn away again. With home 10 and position 13.1
            // the sign becomes negative.
            if (MathF.Abs(Position.X - _home) > 3) Speed = MathF.CopySign(Speed, _home - Position.X);
            Position += new Vector3(Speed * World.Time.Delta, 0, 0);
        }
    }

    sealed class Watch : Component
    {
        public int Count { get; private set; }

        protected override void OnTriggerEnter(Collider other) => Count++;
        protected override void OnTriggerExit(Collider other) => Count--;
    }
}
