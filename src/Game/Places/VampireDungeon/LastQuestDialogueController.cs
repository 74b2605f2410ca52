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
    void Construct(QuestSystem questSystem, StoryTeller story) => (_questSystem, _story) = (questSystem, story);

    public void StartDialogueOnDraculaDissapear()
    {
        _questSystem.QuestPointer.SetDestination(null);
        _story.Tell(_conversationLines_Monk);
        _demoEndEnabler?.Object.SetActive(true);
    }
}
