namespace Fenholt.Story;

/// <summary>
/// Gives newcomers the chief's first quests by itself. Everybody else gets his quests from him, with the use key.
/// Sleeps until he has greeted the player.
/// </summary>
public sealed class ChiefInteractionBinder : Component
{
    const float ToFirstQuest = 1;

    public KeyboardInteractable _interactable = null!;
    public LightWeightSpotRange _spot = null!;
    public StateManager _questMachine = null!;
    public StateManager _tutorialQuestMachine = null!;

    MajorDialogueBox _majorDialogueBox = null!;
    DialogueInputSubscriber _dialogueSubscriber = null!;
    bool _isTalking;

    public SessionPersistantInfo? PersistantInfo { get; private set; }

    [Inject]
    void Construct(MajorDialogueBox majorDialogueBox, DialogueInputSubscriber dialogueSubscriber) =>
        (_majorDialogueBox, _dialogueSubscriber) = (majorDialogueBox, dialogueSubscriber);

    protected override void OnCreated() => PersistantInfo = World.Scenes.Find<SessionPersistantInfo>(includeInactive: true);

    protected override void OnEnabled()
    {
        _interactable.AddCallBack(Talk);
        _spot.OnExit += Leave;
        _majorDialogueBox.DialogueController.AddCallBackOnConversationEnd(Close);
        if (PersistantInfo is not { TutorialCompleted: true }) Delay(ToFirstQuest, StartTutorialQuest);
    }

    protected override void OnDisabled()
    {
        _interactable.RemoveCallBack(Talk);
        _spot.OnExit -= Leave;
        _majorDialogueBox.DialogueController.RemoveCallBackOnConversationEnd(Close);
        _dialogueSubscriber.UnSubscribeInput();
    }

    public void StartTutorialQuest() => Wake(_tutorialQuestMachine);
    public void DisableTutorialQuest() => _tutorialQuestMachine.Object.SetActive(false);
    public void StartVampireQuest() => Wake(_questMachine);

    static void Wake(StateManager machine)
    {
        if (machine.Object.Active) return;
        machine.Object.SetActive(true);
        machine.Run();
    }

    void Talk()
    {
        if (PersistantInfo is not { TutorialCompleted: true } || _majorDialogueBox.DialogueAppearer.panelOpened) return;
        // Others have used the box since he last spoke.
        if (_questMachine.Require<QuestUtilities>().CurrentQuest is not { } quest) return;
        StartVampireQuest();
        _isTalking = true;
        _dialogueSubscriber.SubscribeInput();
        _majorDialogueBox.DialogueController.SetConversationLines(quest.ConversationLines);
        _majorDialogueBox.DialogueAppearer.TextBoxApear();
        _majorDialogueBox.DialogueController.StartDialogue();
    }

    void Leave()
    {
        if (_isTalking) Close();
    }

    void Close()
    {
        _isTalking = false;
        _dialogueSubscriber.UnSubscribeInput();
        _majorDialogueBox.DialogueAppearer.TextBoxDisapear();
    }
}
