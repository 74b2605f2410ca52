namespace Fenholt.Story;

/// <summary>Waits until the player comes back for the next quest, if he has to.</summary>
public class WaitForRewardState : State
{
    public State _giveQuestState = null!;
    public KeyboardInteractable _interactable = null!;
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
        if (!_questUtils.ComeBackForCompletion || _questUtils.CurrentQuest is null) return;
        QuestSystem.TextPlayer.OnStopTyping += EnableTalkBackQuest;
        _interactable.AddCallBack(OnInteractable);
        _questionMark?.FadeTo(1, _questionMarkDisappearTime);
    }

    public override State? RunCurrentState() => _interacted || !_questUtils.ComeBackForCompletion ? _giveQuestState : this;

    public override void RunOnExit()
    {
        QuestSystem.TextPlayer.OnStopTyping -= EnableTalkBackQuest;
        _interactable.RemoveCallBack(OnInteractable);
        _interacted = false;
    }

    void EnableTalkBackQuest()
    {
        QuestSystem.TextPlayer.OnStopTyping -= EnableTalkBackQuest;
        if (_questUtils.TalkBackQuest is { } quest) QuestSystem.EnableQuest(quest);
        QuestSystem.QuestPointer.SetDestination(_questUtils.ThisDestination);
    }

    void OnInteractable()
    {
        if (_interacted) return;
        _interacted = true;
        if (_questUtils.TalkBackQuest is { } quest) _talkBackQuestCallBack.MarkAsDone(quest);
    }
}
