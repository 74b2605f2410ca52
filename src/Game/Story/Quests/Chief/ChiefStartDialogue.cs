namespace Fenholt.Story;

/// <summary>The chief greets the player as soon as this wakes, and has something to ask for afterwards.</summary>
public sealed class ChiefStartDialogue : Component
{
    const float Pause = 1;

    public required ChiefInteractionBinder _interactionBinder;
    public ConversationLine[] _lines = [];

    MajorDialogueBox _majorDialogueBox = null!;
    DialogueInputSubscriber _inputSubscriber = null!;

    [Inject]
    void Construct(MajorDialogueBox majorDialogueBox) =>
        (_majorDialogueBox, _inputSubscriber) = (majorDialogueBox, new(majorDialogueBox.DialogueController));

    protected override void OnFirstRun()
    {
        var controller = _majorDialogueBox.DialogueController;
        _inputSubscriber.SubscribeInput();
        controller.SetConversationLines(_lines);
        _majorDialogueBox.DialogueAppearer.TextBoxApear();
        controller.StartDialogue();
        controller.AddCallBackOnConversationEnd(OnDialogueEnd);
    }

    protected override void OnDisabled() => _inputSubscriber.UnSubscribeInput();

    void OnDialogueEnd()
    {
        _majorDialogueBox.DialogueController.RemoveCallBackOnConversationEnd(OnDialogueEnd);
        _inputSubscriber.UnSubscribeInput();
        _majorDialogueBox.DialogueAppearer.TextBoxDisapear();
        Delay(Pause, () => _interactionBinder.Enabled = true);
    }
}
