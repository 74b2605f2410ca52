/*
 * Checks the current quest on each run and stays here until it has Ended.
 */
namespace Fenholt.Story;

public sealed class QuestInProgressState : State
{
    public required State _questDoneState;
    public required QuestUtilities _questUtils;

    public override State? RunCurrentState() => _questUtils.CurrentQuest is { State: QuestState.Ended } ? _questDoneState : this;
}
