namespace Fenholt.Story;

/// <summary>The chief greets the player as soon as this wakes, and has something to ask for afterwards.</summary>
public sealed class ChiefStartDialogue : Component
{
    const float Pause = 1;

    public required ChiefInteractionBinder _interactionBinder;
    public ConversationLine[] _lines = [];

    StoryTeller _story = null!;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    protected override void OnFirstRun() => _story.Tell(_lines, then: () => Delay(Pause, () => _interactionBinder.Enabled = true));
}
