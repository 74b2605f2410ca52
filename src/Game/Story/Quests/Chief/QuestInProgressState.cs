namespace Fenholt.Story;

public sealed class QuestInProgressState : State
{
    public State _questDoneState = null!;
    public QuestUtilities _questUtils = null!;

    public override State? RunCurrentState() => _questUtils.CurrentQuest is { State: QuestState.Ended } ? _questDoneState : this;
}
