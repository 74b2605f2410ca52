/*
 * Holds the quest machine between two quests. RunOnStart shows the mark and enables the talk-back
 * quest, OnInteractable notes that the player has come, and the next RunCurrentState then goes to
 * _giveQuestState. Without ComeBackForCompletion nothing is shown and the state is left at once.
 */
namespace Fenholt.Story;

/// <summary>Waits until the player comes back for his thanks and the next quest, if he has to.</summary>
public class WaitForRewardState : State
{
    public State _giveQuestState = null!;
    public QuestUtilities _questUtils = null!;
    public PictureRenderer? _questionMark;
    public float _questionMarkDisappearTime = 0.5f;

    bool _interacted;
    QuestCallBack _talkBackQuestCallBack = null!;

    protected QuestSystem QuestSystem { get; private set; } = null!;

    [Inject]
    void Construct(QuestSystem questSystem) => (QuestSystem, _talkBackQuestCallBack) = (questSystem, new(questSystem));

    public override void RunOnStart()
    {
        if (!_questUtils.ComeBackForCompletion) return;
        _questionMark?.FadeTo(1, _questionMarkDisappearTime);
        // While text is still being typed, the talk-back quest waits for its end.
        if (QuestSystem.TextPlayer.IsPlaying) QuestSystem.TextPlayer.OnStopTyping += EnableTalkBackQuest;
        else EnableTalkBackQuest();
    }

    public override State? RunCurrentState() => _interacted || !_questUtils.ComeBackForCompletion ? _giveQuestState : this;

    public override void RunOnExit()
    {
        // Otherwise text that stops later would still enable the talk-back quest after this state
        // was left.
        QuestSystem.TextPlayer.OnStopTyping -= EnableTalkBackQuest;
        // If this stayed true, the next wait would end at once.
        _interacted = false;
    }

    /// <summary>Called when the player has come back.</summary>
    public void OnInteractable()
    {
        _interacted = true;
        if (_questUtils.TalkBackQuest is not { } quest) return;
        // The quest is not active yet if the text was still being typed. It is then marked as done
        // without the completion text.
        if (QuestSystem.ActiveQuests.Contains(quest))
        {
            QuestSystem.QuestCompleteTextBehaviour();
            QuestSystem.QuestPointer.SetDestination(null);
        }
        _talkBackQuestCallBack.MarkAsDone(quest);
    }

    void EnableTalkBackQuest()
    {
        QuestSystem.TextPlayer.OnStopTyping -= EnableTalkBackQuest;
        if (_questUtils.TalkBackQuest is { } quest) QuestSystem.EnableQuest(quest);
        QuestSystem.QuestPointer.SetDestination(_questUtils.ThisDestination);
    }
}
