/*
 * Drives the current state along two paths: each frame calls RunCurrentState, thinned out by
 * skipFrames, and a repeating custom update, once started, calls RunCurrentStateCustomUpdate. On
 * both, a living state that is returned goes to SwitchToTheNextState. Init prepares the states and
 * may choose a saved one, but leaves RunOnStart to a later call of Run. Stopping halts both paths,
 * while SwitchState still works.
 */
namespace Fenholt.Actors;

/// <summary>A state machine: runs the current one of a fixed set of states.</summary>
public class StateManager : Component
{
    const string Idle = "idle";

    public State? CurrentState { get; set; }

    /// <summary>Seconds between two custom updates, in which a state decides. It still acts in every frame.</summary>
    public float customUpdateInterval = 0.5f;
    public State[] allPossibleStates = [];
    public SkipFrameModule skipFrames = new();

    State? _nextState;
    bool _stopped;
    DelayedCall? _customUpdates;

    protected override void OnFrame()
    {
        if (!_stopped) RunStateMachine();
    }

    /// <summary>Restores a saved unit, which either returns to its group or continues its saved work.</summary>
    public void Init(IReadOnlyList<string>? arguments, UnitGroupAttachmentDataAccessor groupAttachment, changeArgsDelegate changeArgs)
    {
        // The callback must be in place before any state's Init, so that a state can already save
        // its work there.
        foreach (var state in allPossibleStates) state.setChangeStateArgsFun(changeArgs);
        if (groupAttachment.attachment_type is not null) AttachToGroup(arguments, groupAttachment);
        else ContinueWork(arguments);
    }

    public void Run() => CurrentState?.RunOnStart();

    public void SwitchState(State state) => SwitchToTheNextState(state);

    public void SwitchState(string id)
    {
        if (Find(id) is { } state) SwitchToTheNextState(state);
        else Log.Error($"State manager SwitchState will not be performed. State to switch \"{id}\" not found");
    }

    public void StopMachine()
    {
        // Switching first lets the current state run its RunOnExit. Without an idle state, the
        // current one stays selected and is merely no longer run.
        if (Find(Idle) is { } idle) SwitchToTheNextState(idle);
        _stopped = true;
    }

    public void StartMachine() => _stopped = false;

    public void StartCustomUpdate(float interval)
    {
        // Without this, a second call would leave two repeats running.
        _customUpdates?.Cancel();
        _customUpdates = Repeat(0, interval, CustomUpdate);
    }

    public void CustomUpdate()
    {
        if (!_stopped) RunStateMachineCustomUpdate();
    }

    void RunStateMachine()
    {
        if (skipFrames.shouldSkipThisFrame()) return;
        _nextState = CurrentState.Alive() ? CurrentState.RunCurrentState() : null;
        if (_nextState.Alive()) SwitchToTheNextState(_nextState);
    }

    void RunStateMachineCustomUpdate()
    {
        _nextState = CurrentState.Alive() ? CurrentState.RunCurrentStateCustomUpdate() : null;
        if (_nextState.Alive()) SwitchToTheNextState(_nextState);
    }

    void SwitchToTheNextState(State next)
    {
        // A state that returns itself lands here too, and must not be exited and started again.
        // Both hooks run while CurrentState is still the old state.
        if (next != CurrentState)
        {
            CurrentState?.RunOnExit();
            next.RunOnStart();
        }
        CurrentState = next;
    }

    void AttachToGroup(IReadOnlyList<string>? arguments, UnitGroupAttachmentDataAccessor groupAttachment)
    {
        // Idle is left out because it gets its own Init below, with the saved arguments and the
        // group. CurrentState is not touched here.
        foreach (var state in allPossibleStates)
            if (state.stateID != Idle)
                state.Init(null);
        if (Find(Idle) is { } idle) idle.Init([arguments, groupAttachment]);
        else Log.Error("Some of the state machines do not have a link to idle state. Please assign \"idle\" state in state machine");
    }

    void ContinueWork(IReadOnlyList<string>? arguments)
    {
        // The first argument is the id of the saved state. With no arguments or an unknown id,
        // every state gets null and CurrentState keeps its value.
        var saved = arguments is { Count: > 0 } ? Find(arguments[0]) : null;
        foreach (var state in allPossibleStates) state.Init(state == saved ? arguments : null);
        if (saved is not null) CurrentState = saved;
    }

    State? Find(string id) => Array.Find(allPossibleStates, state => state.stateID == id);

    /// <summary>Lets the state machine skip frames between two updates. -1 updates it in every frame.</summary>
    public sealed class SkipFrameModule
    {
        public int skipFramesCount = 1;

        int _counter;

        public bool shouldSkipThisFrame()
        {
            // With a count of 1 the counter goes 0, 1, 2: two calls are skipped and the third
            // runs, so the gap is one more than the count. With -1, 0 is already greater and no
            // call is skipped.
            if (_counter > skipFramesCount)
            {
                _counter = 0;
                return false;
            }
            _counter++;
            return true;
        }
    }
}
