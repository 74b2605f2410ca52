/*
 * Checks how often a StateManager runs its current state and in which order a switch calls the
 * hooks of the states. Recorded is a state that counts its runs, returns whatever Next holds and
 * writes its hooks into a diary shared between states. Creating a level already lets its objects
 * run, which matters for when a machine is added.
 */
namespace Fenholt.Tests;

public class StateMachineTests
{
    sealed class Recorded(List<string> diary, string id) : State
    {
        /// <summary>
        /// Returned from each run: another state asks for a switch, the state itself stays.
        /// </summary>
        public State? Next;
        public int Runs;

        public override State? RunCurrentState()
        {
            Runs++;
            return Next;
        }

        public override void RunOnStart() => diary.Add($"{id} start");
        public override void RunOnExit() => diary.Add($"{id} exit");
    }

    [Theory]
    [InlineData(1, 3)]
    [InlineData(0, 4)]
    [InlineData(-1, 9)]
    public void A_state_machine_skips_frames_between_two_updates(int skipped, int runsInNineFrames)
    {
        var state = new Recorded([], "idle");
        using var world = TestLevel.With();
        // Added to an existing world so that only the nine steps below count. A run comes on each
        // frame numbered by a multiple of the setting plus 2: for 0 that is 2, 4, 6 and 8, for 1
        // it is 3, 6 and 9, and for -1 each frame.
        world.Scenes.Active.Add(new SceneObject
        {
            Components = { state, new StateManager { CurrentState = state, allPossibleStates = [state], skipFrames = { skipFramesCount = skipped } } },
        });
        for (var i = 0; i < 9; i++) world.Step(TestLevel.Frame);
        Assert.Equal(runsInNineFrames, state.Runs);
    }

    [Fact]
    public void A_switch_exits_the_old_state_first_and_only_run_starts_the_first_state()
    {
        var diary = new List<string>();
        var (idle, walk) = (new Recorded(diary, "idle") { stateID = "idle" }, new Recorded(diary, "walk") { stateID = "walk" });
        idle.Next = walk;
        walk.Next = walk;
        var machine = new StateManager { CurrentState = idle, allPossibleStates = [idle, walk], skipFrames = { skipFramesCount = -1 } };
        using var world = TestLevel.With(new SceneObject { Components = { idle, walk, machine } });

        // Building the level was enough for idle to run and hand over. The missing "idle start"
        // shows that the first state gets no start hook.
        Assert.Equal(["idle exit", "walk start"], diary);
        world.Run(0.1f);
        machine.StopMachine();
        machine.SwitchState("nowhere");
        // Walk returned itself during the run and so left no entry. The two calls together lead
        // back to idle once, and the unknown id adds nothing.
        Assert.Equal(["idle exit", "walk start", "walk exit", "idle start"], diary);
        Assert.Same(idle, machine.CurrentState);
    }
}
