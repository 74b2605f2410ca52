/*
 * Tests tweens on one box in a running world: how they complete, are killed, restart, loop and
 * form sequences, and which clock they follow. A test starts tweens through the box's transform or
 * the world's Tweens, steps the world, and compares positions and callback counts. Exact
 * comparisons are deliberate where a tween has ended, since the end value must be set and not
 * merely approached; values in mid-course get a tolerance or a range.
 */
using System.Numerics;

namespace Fenholt.Engine.Tests;

public class TweenTests
{
    readonly SceneObject _box = new("Box");
    readonly World _world;

    public TweenTests() => _world = TestWorld.With(_box);

    Transform Box => _box.Transform;

    [Theory]
    [InlineData(1, LoopKind.Restart, 10f)]
    [InlineData(2, LoopKind.Yoyo, 0f)]
    [InlineData(int.MaxValue, LoopKind.Yoyo, 10f)]
    public void Completing_sets_the_end_value_and_runs_the_callbacks_at_once(int loops, LoopKind kind, float end)
    {
        // Starts at a value that the box never has, so a callback that did not run cannot pass for
        // one that saw 0.
        var heard = -1f;
        Box.MoveXTo(10, 1).Looped(loops, kind).OnComplete(() => heard = Box.Position.X);
        _world.Run(0.25f);
        Box.CompleteTweens();
        Assert.Equal((end, end), (heard, Box.Position.X));
        _world.Run(1);
        Assert.Equal(end, Box.Position.X);
    }

    [Fact]
    public void Killing_keeps_the_current_value_and_runs_no_callbacks()
    {
        var heard = false;
        var tween = Box.MoveXTo(10, 1).OnComplete(() => heard = true);
        _world.Run(0.5f);
        var there = Box.Position.X;
        Box.KillTweens();
        _world.Run(1);
        // The easing is left at its default, so the test only asks that the box is somewhere on
        // its way.
        Assert.InRange(there, 1, 9);
        Assert.Equal((there, false, true), (Box.Position.X, heard, tween.IsOver));

        // The tween is shorter than a frame, so the same frame would update and finish it. Killing
        // it in the update callback must still suppress the completion callback.
        Box.MoveXTo(0, 0.01f).OnUpdate(Box.KillTweens).OnComplete(() => heard = true);
        var sequence = _world.Tweens.Sequence();
        // A sequence that kills itself in one entry must not go on to the next.
        sequence.Append(sequence.Kill).Append(() => heard = true);
        _world.Run(0.1f);
        Assert.False(heard);
    }

    [Fact]
    public void A_restarted_tween_begins_at_the_current_value()
    {
        var ends = 0;
        var step = Box.MoveXTo(2, 1).Relative().OnComplete(() => ends++);
        _world.Run(1.1f);
        Assert.Equal((2f, 1), (Box.Position.X, ends));
        // A finished tween can be used again. Being relative, it now aims at 4, but the restart
        // half a second later makes it begin at the position reached by then.
        step.Restart();
        _world.Run(0.5f);
        step.Restart();
        var there = Box.Position.X;
        _world.Run(1.1f);
        // The interrupted run does not count as an end, so there are two ends for three starts.
        Assert.Equal((there + 2, 2, 0), (Box.Position.X, ends, _world.Tweens.RunningCount));
    }

    [Fact]
    public void A_tween_continues_while_its_target_is_inactive_but_ends_when_it_is_destroyed()
    {
        var errors = new List<LogEntry>();
        void Listen(LogEntry entry) => errors.Add(entry);
        var ends = 0;

        Box.MoveXTo(10, 1).OnComplete(() => ends++);
        _box.SetActive(false);
        _world.Run(1.1f);
        Assert.Equal((10f, 1), (Box.Position.X, ends));

        Log.Written += Listen;
        Box.MoveXTo(0, 1).OnComplete(() => ends++);
        // The destroyed target ends the whole sequence, including the callback after the tween,
        // which needs no target itself.
        _world.Tweens.Sequence().Append(Box.MoveYTo(5, 1)).Append(() => ends++);
        _box.Destroy();
        _world.Run(3);
        Log.Written -= Listen;
        Assert.Equal((1, 0), (ends, _world.Tweens.RunningCount));
        // The log is shared with tests that may run at the same time, so only entries that mention
        // the box count.
        Assert.DoesNotContain(errors, entry => entry.Text.Contains("Box"));
    }

    [Fact]
    public void A_pause_stops_only_game_time_and_the_clock_of_a_sequence_applies_to_its_parts()
    {
        var unscaledPart = _world.Tweens.Run(_box, 0, 1, 0.5f, value => Box.LocalScale = new Vector3(1 + value));
        // Inside a sequence this setting has no effect: the sequence runs on game time and its
        // part follows it, so the scale stays at 1 during the hold.
        unscaledPart.Unscaled();
        _world.Tweens.Sequence().Append(unscaledPart);
        Box.MoveXTo(10, 0.5f).Unscaled();
        Box.MoveYTo(10, 0.5f);

        _world.Time.Hold(this);
        _world.Run(1);
        Assert.Equal((new Vector3(10, 0, 0), Vector3.One), (Box.Position, Box.LocalScale));

        _world.Time.Release(this);
        _world.Run(1);
        Assert.Equal((new Vector3(10, 10, 0), new Vector3(2)), (Box.Position, Box.LocalScale));
    }

    [Theory]
    [InlineData(0.01f)]
    [InlineData(0.1f)]
    public void A_sequence_keeps_its_order_and_count_at_any_frame_rate(float frame)
    {
        var diary = new List<string>();
        // One round lasts 0.06 s, so a frame of 0.1 s spans more than a round. Each callback must
        // still see its own tween's end value before the next tween moves the box.
        _world.Tweens.Sequence()
            .Append(() => diary.Add("begin"))
            .Append(Box.MoveXTo(4, 0.03f).OnComplete(() => diary.Add($"out {Box.Position.X}")))
            .Append(Box.MoveXTo(1, 0.03f).OnComplete(() => diary.Add($"back {Box.Position.X}")))
            .Append(() => diary.Add("end"))
            .Looped(3);
        for (var time = 0f; time < 0.5f; time += frame) _world.Step(frame);

        string[] once = ["begin", "out 4", "back 1", "end"];
        Assert.Equal([.. once, .. once, .. once], diary);
        Assert.Equal(1, Box.Position.X);
    }

    [Fact]
    public void A_sequence_played_backwards_passes_the_same_positions()
    {
        _world.Tweens.Sequence().Append(Box.MoveXTo(10, 1).Eased(Ease.Linear)).Append(Box.MoveYTo(10, 1).Eased(Ease.Linear))
            .Looped(2, LoopKind.Yoyo);
        var places = new List<Vector3>();
        for (var i = 0; i < 8; i++)
        {
            // Ten steps of 0.05 s make half a second, which is the middle or the end of a
            // one-second linear tween.
            for (var step = 0; step < 10; step++) _world.Step(0.05f);
            places.Add(Vector3.Round(Box.Position));
        }
        // The way back undoes y before x, so the box passes (10, 5, 0) again instead of cutting
        // the corner.
        Assert.Equal([new(5, 0, 0), new(10, 0, 0), new(10, 5, 0), new(10, 10, 0), new(10, 5, 0), new(10, 0, 0), new(5, 0, 0), new(0, 0, 0)], places);
    }

    [Fact]
    public void Shakes_and_punches_end_exactly_at_rest_and_those_that_add_up_do_not_disturb_each_other()
    {
        // Values like 123.4 have no exact float form, so adding and subtracting offsets could miss
        // them. The exact comparison below requires that the shake restores the position.
        var rest = new Vector3(123.4f, -4, 0.3f);
        Box.Position = rest;
        Box.ShakePosition(new Vector3(1, 1, 0), 0.5f, vibrato: 20);
        _world.Run(0.1f);
        Assert.NotEqual(rest, Box.Position);
        Box.CompleteTweens();
        Assert.Equal(rest, Box.Position);

        Box.PunchScale(Vector3.One, 0.5f, addsUp: true);
        _world.Run(0.1f);
        Box.PunchScale(Vector3.One, 0.5f, addsUp: true);
        _world.Run(1);
        // The two punches overlap and add their offsets to the same scale, so a tiny rounding
        // error is accepted here.
        Assert.True(Vector3.Distance(Vector3.One, Box.LocalScale) < 1e-5f);
    }

    [Fact]
    public void Rotations_take_the_shortest_way_unless_the_full_one_is_requested()
    {
        Box.LocalAngle = 170;
        Box.TurnTo(-170, 1).Eased(Ease.Linear);
        _world.Run(0.5f);
        // The short way covers 20 degrees across 180, where the angle may be given as 180 or -180,
        // hence the absolute value.
        Assert.Equal(180, MathF.Abs(Box.LocalAngle), 0.5f);
        Box.CompleteTweens();

        Box.LocalAngle = 0;
        // By the shortest way 360 degrees would be no turn at all; the full way passes 90 after a
        // quarter of the time.
        Box.TurnTo(360, 1, TurnWay.Full).Eased(Ease.Linear);
        _world.Run(0.25f);
        Assert.Equal(90, Box.LocalAngle, 0.5f);
    }

    [Fact]
    public void A_routine_waits_for_a_tween_and_continues_in_the_frame_in_which_it_ends()
    {
        var log = new List<string>();
        IEnumerator<Wait> Walk()
        {
            yield return Wait.For(Box.MoveXTo(10, 0.5f));
            log.Add($"there {Box.Position.X}");
        }

        _world.Routines.Start(Walk());
        _world.Run(0.5f);
        // The run stops at the frame in which the tween ends, so a routine that resumed one frame
        // later would leave the list empty.
        Assert.Equal(["there 10"], log);
    }

    [Fact]
    public void A_tween_starts_from_where_the_target_is_when_its_delay_is_over()
    {
        Box.MoveXTo(10, 1).Eased(Ease.Linear).After(0.5f);
        _world.Run(0.25f);
        Box.Position = new Vector3(8, 0, 0);
        _world.Run(0.75f);
        // The tween begins at 0.5 s from 8 and is half done at 1 s, which gives 9. Had it noted
        // its start when it was created, the box would be at 5.
        Assert.Equal(9, Box.Position.X, 0.1f);
    }
}
