namespace Fenholt.Story;

public sealed class QuestInProgressState : State
{
    public State _questDoneState = null!;
    public GiveQuestState _giveQuestState = null!;
    public QuestUtilities _questUtils = null!;

    public override State? RunCurrentState() => _questUtils.CurrentQuest is { State: QuestState.Ended } ? _questDoneState : this;

    // Who was quicker than the conversation is not asked any more.
    public override void RunOnExit() => _giveQuestState.UnsubscribeFromConversation();
}
