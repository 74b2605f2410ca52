namespace Fenholt.Story;

/// <summary>Hands out groups of clips in a fixed order, one for each moment of the level that asks.</summary>
public sealed class TutorialVideosBinder : Component
{
    public List<VideoTutorial[]> _tutorials = [];

    /// <summary>The group before which somebody has to say something.</summary>
    public int groupWithDialogue = 7;
    public ConversationLine[] _lineForGrenade = [];

    TutorialVideoController _tutController = null!;
    MajorDialogueBox _majorDialogueBox = null!;
    DialogueInputSubscriber _inputSubscriber = null!;
    int _currentTutorialIndex;

    [Inject]
    void Construct(TutorialVideoController tutController, MajorDialogueBox majorDialogueBox)
    {
        (_tutController, _majorDialogueBox) = (tutController, majorDialogueBox);
        _inputSubscriber = new(majorDialogueBox.DialogueController);
    }

    public void ShowTutorial()
    {
        if (_currentTutorialIndex >= _tutorials.Count) return;
        var group = _tutorials[_currentTutorialIndex];
        var isSpokenOf = _currentTutorialIndex++ == groupWithDialogue;
        if (!Array.Exists(group, _tutController.IsNew)) return;
        if (isSpokenOf) StartDialogue(group);
        else _tutController.ShowSeveralTutorials(group);
    }

    void StartDialogue(VideoTutorial[] group)
    {
        var controller = _majorDialogueBox.DialogueController;
        _inputSubscriber.SubscribeInput();
        controller.SetConversationLines(_lineForGrenade);
        _majorDialogueBox.DialogueAppearer.TextBoxApear();
        controller.StartDialogue();
        controller.AddCallBackOnConversationEnd(End);

        void End()
        {
            controller.RemoveCallBackOnConversationEnd(End);
            _inputSubscriber.UnSubscribeInput();
            _majorDialogueBox.DialogueAppearer.TextBoxDisapear();
            _tutController.ShowSeveralTutorials(group);
        }
    }
}
