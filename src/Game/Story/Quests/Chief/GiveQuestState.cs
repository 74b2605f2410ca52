namespace Fenholt.Story;

/// <summary>Asks for the next quest, and gives it when the player has heard all about it.</summary>
public sealed class GiveQuestState : State
{
    public PictureRenderer? _questionMark;
    public bool _openBoxOnStart = true;
    public State _questInProgress = null!;
    public QuestUtilities _questUtils = null!;
    public float _questionMarkDisappearTime = 0.5f;

    readonly Timer _timer = new();
    QuestSystem _questSystem = null!;
    MajorDialogueBox _majorDialogueBox = null!;
    DialogueInputSubscriber _dialogueSubscriber = null!;

    [Inject]
    void Construct(QuestSystem questSystem, MajorDialogueBox majorDialogueBox, DialogueInputSubscriber dialogueSubscriber) =>
        (_questSystem, _majorDialogueBox, _dialogueSubscriber) = (questSystem, majorDialogueBox, dialogueSubscriber);

    public override void RunOnStart()
    {
        var quest = _questUtils.CurrentQuest;
        var mustCome = quest is not null && _questUtils.ComeBackForCompletion;
        _questionMark?.FadeTo(mustCome ? 1 : 0, _questionMarkDisappearTime);
        if (quest is null) return;
        var controller = _majorDialogueBox.DialogueController;
        if (mustCome)
        {
            Prepare(quest);
            controller.StartDialogue();
            controller.AddCallBackOnConversationEnd(StartCurrentQuest);
        }
        else if (quest.State == QuestState.Ended) return;
        else if (quest.DelayExecutionToNextQuest > 0)
        {
            if (_timer.CanCount) return;
            _questSystem.QuestPointer.SetDestination(null);
            _timer.Start();
        }
        else if (_openBoxOnStart && quest.ConversationLines.Length > 0)
        {
            Prepare(quest);
            OpenBox();
            controller.AddCallBackOnConversationEnd(StartCurrentQuest);
        }
        else Give(quest);
    }

    public override State? RunCurrentState()
    {
        _timer.Evaluate(World.Time.Delta);
        if (_questUtils.CurrentQuest is not { } quest) return this;
        if (!_timer.CanCount) return _questInProgress;
        if (_timer.ElapsedTime < quest.DelayExecutionToNextQuest) return this;
        _timer.Stop();
        Give(quest);
        if (!_openBoxOnStart || quest.ConversationLines.Length == 0) return _questInProgress;
        Prepare(quest);
        OpenBox();
        return _questInProgress;
    }

    public void StartCurrentQuest()
    {
        // It may be somebody else's story that has come to its end.
        if (_questUtils.CurrentQuest is not { } quest || _majorDialogueBox.DialogueController.conversationLines != quest.ConversationLines) return;
        UnsubscribeFromConversation();
        Give(quest);
        _questionMark?.FadeTo(0, _questionMarkDisappearTime);
    }

    public void UnsubscribeFromConversation() => _majorDialogueBox.DialogueController.RemoveCallBackOnConversationEnd(StartCurrentQuest);

    void Prepare(QuestConfiguration quest)
    {
        if (quest.ConversationLines.Length > 0) _majorDialogueBox.DialogueController.SetConversationLines(quest.ConversationLines);
    }

    void OpenBox()
    {
        _dialogueSubscriber.SubscribeInput();
        _majorDialogueBox.DialogueAppearer.TextBoxApear();
        _majorDialogueBox.DialogueController.StartDialogue();
    }

    void Give(QuestConfiguration quest)
    {
        _questSystem.EnableQuest(quest);
        _questSystem.QuestPointer.SetDestination(_questUtils.CurrentQuestDestination);
    }
}
