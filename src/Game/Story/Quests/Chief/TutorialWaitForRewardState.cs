namespace Fenholt.Story;

/// <summary>After the last of his first quests the chief tells where there are more.</summary>
public sealed class TutorialWaitForRewardState : WaitForRewardState
{
    public ChiefInteractionBinder _chiefInteractionBinder = null!;
    public ConversationLine[] _mainQuestTipLine = [];

    MajorDialogueBox _majorDialogueBox = null!;
    DialogueInputSubscriber _dialogueSubscriber = null!;

    [Inject]
    void Construct(MajorDialogueBox majorDialogueBox, DialogueInputSubscriber dialogueSubscriber) =>
        (_majorDialogueBox, _dialogueSubscriber) = (majorDialogueBox, dialogueSubscriber);

    public override void RunOnStart()
    {
        base.RunOnStart();
        if (_questUtils.CurrentQuest is not null) return;
        var controller = _majorDialogueBox.DialogueController;
        _dialogueSubscriber.SubscribeInput();
        controller.SetConversationLines(_mainQuestTipLine);
        _majorDialogueBox.DialogueAppearer.TextBoxApear();
        controller.StartDialogue();
        controller.AddCallBackOnConversationEnd(FinishTutorial);
    }

    void FinishTutorial()
    {
        _majorDialogueBox.DialogueController.RemoveCallBackOnConversationEnd(FinishTutorial);
        _dialogueSubscriber.UnSubscribeInput();
        _majorDialogueBox.DialogueAppearer.TextBoxDisapear();
        _questionMark?.FadeTo(1, _questionMarkDisappearTime);
        _chiefInteractionBinder.DisableTutorialQuest();
        _chiefInteractionBinder.PersistantInfo?.SetTutorialCompleted(true);
    }
}
