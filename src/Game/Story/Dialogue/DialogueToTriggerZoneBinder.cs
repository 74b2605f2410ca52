namespace Fenholt.Story;

/// <summary>A place that makes somebody tell a story.</summary>
public sealed class DialogueToTriggerZoneBinder : Component
{
    const float ToRestart = 5;

    public required ConversationLine[] _lines;
    public readonly SceneEvent _callBacksOnConversationEnd = [];

    /// <summary>Tells it again to whoever comes back.</summary>
    public bool _restartTrigger;

    TriggerZone _triggerZone = null!;
    MajorDialogueBox _dialogueSystem = null!;
    DialogueInputSubscriber _inputSubscriber = null!;

    [Inject]
    void Construct(MajorDialogueBox dialogueSystem) => (_dialogueSystem, _inputSubscriber) = (dialogueSystem, new(dialogueSystem.DialogueController));

    protected override void OnCreated() => _triggerZone = Require<TriggerZone>();
    protected override void OnEnabled() => _triggerZone.OnEnterZone.AddListener(StartDialogue);

    protected override void OnDisabled()
    {
        _triggerZone.OnEnterZone.RemoveListener(StartDialogue);
        _inputSubscriber.UnSubscribeInput();
    }

    public void StartDialogue()
    {
        // Nobody is interrupted; the story can wait until the hero comes by again.
        if (_dialogueSystem.DialogueAppearer.panelOpened) return;
        Log.Info($"Starting dialogue for {Object.Name}");
        _triggerZone.SetActive(false);
        if (_restartTrigger) Delay(ToRestart, () => _triggerZone.SetActive(true));
        var controller = _dialogueSystem.DialogueController;
        _inputSubscriber.SubscribeInput();
        controller.SetConversationLines(_lines);
        _dialogueSystem.DialogueAppearer.TextBoxApear();
        controller.StartDialogue();
        controller.AddCallBackOnConversationEnd(OnConversationEnd);
    }

    void OnConversationEnd()
    {
        _dialogueSystem.DialogueController.RemoveCallBackOnConversationEnd(OnConversationEnd);
        _inputSubscriber.UnSubscribeInput();
        _dialogueSystem.DialogueAppearer.TextBoxDisapear();
        _callBacksOnConversationEnd.Invoke();
    }
}
