/*
 * Closes a finished quest in RunOnStart, and passes on to _rewardState at the next
 * RunCurrentState.
 */
namespace Fenholt.Story;

public sealed class QuestDoneState : State
{
    public required State _rewardState;
    public required QuestUtilities _questUtils;

    QuestSystem _questSystem = null!;
    StoryTeller _story = null!;

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story) => (_questSystem, _story) = (questSystem, story);

    public override void RunOnStart()
    {
        if (_questUtils.CurrentQuest is { } quest)
        {
            // GiveQuestState refuses a quest that is still Ended, so without this reset it could
            // not be given again.
            quest.SetState(QuestState.NotStarted);
            // The conversation about it is no longer needed.
            _story.Drop(quest.ConversationLines);
        }
        // Comes after the block above, which needs the finished quest as CurrentQuest.
        _questUtils.IncreaseQuestIndex();
        _questSystem.QuestPointer.SetDestination(null);
        _questSystem.QuestCompleteTextBehaviour();
    }

    public override State? RunCurrentState() => _rewardState;
}
