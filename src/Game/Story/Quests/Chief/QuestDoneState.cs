namespace Fenholt.Story;

public sealed class QuestDoneState : State
{
    public State _rewardState = null!;
    public QuestUtilities _questUtils = null!;

    QuestSystem _questSystem = null!;

    [Inject]
    void Construct(QuestSystem questSystem) => _questSystem = questSystem;

    public override void RunOnStart()
    {
        _questUtils.CurrentQuest?.SetState(QuestState.NotStarted);
        _questUtils.IncreaseQuestIndex();
        _questSystem.QuestPointer.SetDestination(null);
        _questSystem.QuestCompleteTextBehaviour();
    }

    public override State? RunCurrentState() => _rewardState;
}
