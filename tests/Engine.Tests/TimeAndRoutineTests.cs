/*
 * Tests routines, delayed calls, awaited tasks and physics steps against the clock of the world.
 * Time passes only through World.Step, so seconds here are simulated and the results do not depend
 * on the speed of the machine. The tests differ mainly in who owns the waiting work, and in
 * whether game time is held meanwhile through Time.Hold.
 */
namespace Fenholt.Engine.Tests;

public class TimeAndRoutineTests
{
    /// <summary>
    /// As an iterator it does nothing until a routine advances it, and the action runs only if the
    /// wait ends normally.
    /// </summary>
    static IEnumerator<Wait> After(Wait wait, Action action)
    {
        yield return wait;
        action();
    }

    [Fact]
    public void A_routine_ends_when_its_object_is_deactivated_but_not_when_its_component_is_disabled()
    {
        var owner = new Doing();
        using var world = TestWorld.With(new SceneObject { Components = { owner } });
        var done = 0;

        owner.StartRoutine(After(Wait.Seconds(0.5f), () => done++));
        owner.Enabled = false;
        world.Run(1);
        Assert.Equal(1, done);

        owner.Enabled = true;
        owner.StartRoutine(After(Wait.Seconds(0.5f), () => done++));
        // Switching the object off and on again without a step in between is enough to end the
        // routine, so the count stays at 1.
        owner.Object.SetActive(false);
        owner.Object.SetActive(true);
        world.Run(1);
        Assert.Equal(1, done);
    }

    [Fact]
    public void A_condition_that_throws_ends_only_its_own_routine()
    {
        using var world = TestWorld.With();
        var asked = 0;
        var ended = false;
        // The condition throws whenever it is asked. A count of 1 shows that it is not asked
        // again, and the exception leaves neither the step nor the other routine disturbed.
        var broken = world.Routines.Start(After(Wait.Until(() => ++asked > 0 ? throw new InvalidOperationException("broken") : true), () => ended = true));
        var other = world.Routines.Start(After(Wait.NextFrame, () => { }));
        world.Run(0.1f);
        Assert.Equal((true, true, 1, false), (broken.IsOver, other.IsOver, asked, ended));
    }

    [Fact]
    public void Delayed_calls_end_with_their_owner_even_if_they_were_added_later()
    {
        var calls = 0;
        var owner = new Doing();
        using var world = TestWorld.With(new SceneObject { Components = { owner } });
        var before = owner.Repeat(0, 0.1f, () => calls++);
        owner.Object.Destroy();
        // The owner is already destroyed here, and a call added this late must not run either. The
        // repeated call never ran, because no step came between its start and the destruction.
        owner.Delay(0.1f, () => calls++);
        world.Run(0.5f);
        Assert.Equal((0, true), (calls, before.IsOver));
    }

    [Fact]
    public void At_time_scale_0_only_game_time_stops()
    {
        var (physics, game, real) = (0, 0, 0);
        var owner = new Doing { EachPhysicsStep = _ => physics++ };
        using var world = TestWorld.With(new SceneObject { Components = { owner } });
        world.Time.Hold(this);
        owner.StartRoutine(After(Wait.Seconds(1), () => game++));
        owner.StartRoutine(After(Wait.RealSeconds(1), () => real++));
        owner.Delay(1, () => game++);
        // Drops whatever was counted while the scene opened, so that the counts begin with the
        // hold.
        physics = 0;

        world.Run(3);
        Assert.Equal((0, 0, 1), (physics, game, real));

        world.Time.Release(this);
        world.Run(3);
        // Three seconds at 0.02 s a step give 150 physics steps. The routine and the delayed call
        // add one each to game, and the real-time wait was already over.
        Assert.Equal((150, 2, 1), (physics, game, real));
    }

    [Fact]
    public void A_pause_lasts_until_every_owner_has_released_it()
    {
        var (menu, settings) = (new Doing(), new Doing());
        using var world = TestWorld.With(new SceneObject { Components = { menu } }, new SceneObject { Components = { settings } });
        world.Time.Hold(menu);
        world.Time.Hold(settings);

        // Neither owner calls Release: deactivating or destroying the object gives up its hold.
        // Time still stands because the menu holds it too.
        settings.Object.SetActive(false);
        Assert.Equal(0, world.Time.Scale);
        menu.Object.Destroy();
        Assert.Equal(1, world.Time.Scale);
    }

    [Fact]
    public void Waiting_for_the_next_frame_in_a_loop_lets_frames_pass()
    {
        var (loops, flag) = (0, false);
        using var world = TestWorld.With(new SceneObject { Components = { new Doing { FirstRun = self => self.World.Tasks.Forget(Loop(self.World)) } } });

        async Task Loop(World inside)
        {
            while (!flag)
            {
                loops++;
                // The wait must end in a later step. If it completed at once, the loop would never
                // give control back and the test would hang.
                await inside.Tasks.NextFrame();
            }
        }

        world.Step(0);
        world.Step(0);
        flag = true;
        world.Step(0);
        // One pass happens while the scene opens and one in each of the first two steps; the third
        // step finds the flag set.
        Assert.Equal(3, loops);
    }

    [Fact]
    public void A_delay_counts_real_time_and_is_dropped_with_its_owner()
    {
        var done = new List<string>();
        async Task Say(Component by, string text)
        {
            // The delay is in milliseconds and follows unscaled time, so it ends although the
            // world is held. Its continuation is dropped if the component's object is destroyed
            // first.
            await by.World.Tasks.Delay(500, by);
            done.Add(text);
        }

        var owner = new Doing { FirstRun = self => _ = Say(self, "owner") };
        var gone = new Doing { FirstRun = self => _ = Say(self, "gone") };
        using var world = TestWorld.With(new SceneObject { Components = { owner } }, new SceneObject { Components = { gone } });
        world.Time.Hold(this);
        gone.Object.Destroy();
        world.Run(1);
        Assert.Equal(["owner"], done);
    }

    [Fact]
    public void Physics_runs_at_the_same_pace_at_any_frame_rate()
    {
        var steps = 0;
        using var world = TestWorld.With(new SceneObject { Components = { new Doing { EachPhysicsStep = self =>
        {
            steps++;
            Assert.Equal(GameTime.PhysicsStep, self.World.Time.Delta);
        } } } });
        for (var i = 0; i < 100; i++) world.Step(0.01f);
        // A hundred frames of 0.01 s make one second, or 50 steps of 0.02 s. Later each frame of
        // 0.1 s has to catch up with five steps.
        Assert.Equal(50, steps);
        for (var i = 0; i < 10; i++) world.Step(0.1f);
        Assert.Equal(100, steps);
    }
}
