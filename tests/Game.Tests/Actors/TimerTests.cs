/*
 * Checks two timers: Timer, which moves only when Evaluate is called with a time step, and
 * CoroutineTimer, which runs on a component in a world. The second therefore depends on its owner
 * staying active.
 */
namespace Fenholt.Tests;

public class TimerTests
{
    sealed class Owner : Component;

    [Fact]
    public void A_stopwatch_counts_only_after_its_start_and_runs_its_actions_in_time()
    {
        var acted = 0;
        var timer = new Timer();
        timer.AddSpecificAction(1, () => acted++);
        timer.Evaluate(0.5f);
        Assert.Equal(0, timer.ElapsedTime);

        timer.Start();
        // The sums are 0.7, 1.2 and 1.7, so the action set for 1 is due in the second step and
        // must not repeat in the third.
        foreach (var step in new[] { 0.7f, 0.5f, 0.5f }) timer.Evaluate(step);
        Assert.Equal(1, acted);
        timer.Pause();
        timer.Evaluate(1);
        Assert.Equal(1.7f, timer.ElapsedTime, 4);
    }

    [Fact]
    public void A_countdown_ended_by_deactivation_starts_again_only_by_restart()
    {
        var owner = new Owner();
        using var world = TestLevel.With(new SceneObject { Components = { owner } });
        var timer = new CoroutineTimer(owner, 0.5f);
        timer.Start();
        owner.Object.SetActive(false);
        owner.Object.SetActive(true);
        // Start alone must not revive the interrupted countdown, although the second that follows
        // is twice its length.
        timer.Start();
        world.Run(1);
        Assert.False(timer.TimeOver);

        timer.Restart();
        world.Run(1);
        Assert.True(timer.TimeOver);
    }
}
