namespace Fenholt.Places;

/// <summary>The elder has heard who was there, and knows what it means.</summary>
public sealed class LastQuestDialogueController : Component
{
    public ConversationLine[] _conversationLines_Monk = [];

    /// <summary>From now on the next blood moon ends the story.</summary>
    public DemoEndSequenceEnabler? _demoEndEnabler;

    StoryTeller _story = null!;
    QuestSystem _questSystem = null!;

    [Inject]
    void Construct(QuestSystem questSystem, MajorDialogueBox dialogueSystem, DialogueInputSubscriber dialogueSubscriber) =>
        (_questSystem, _story) = (questSystem, new(dialogueSystem, dialogueSubscriber, questSystem));

    public void StartDialogueOnDraculaDissapear()
    {
        _questSystem.QuestPointer.SetDestination(null);
        _story.Tell(_conversationLines_Monk);
        _demoEndEnabler?.Object.SetActive(true);
    }
}
