namespace Fenholt.Story;

/// <summary>The chief greets the player as soon as this wakes, and has something to ask for afterwards.</summary>
public sealed class ChiefStartDialogue : Component
{
    const float Pause = 1;

    public required ChiefInteractionBinder _interactionBinder;
    public ConversationLine[] _lines = [];

    /// <summary>For those who know him, another one each day.</summary>
    public ConversationLine[] _usualLines = [];

    StoryTeller _story = null!;
    UserDataAccessService _data = null!;

    [Inject]
    void Construct(StoryTeller story, UserDataAccessService data) => (_story, _data) = (story, data);

    protected override void OnFirstRun()
    {
        if (_interactionBinder.IsTaught) _story.Tell([_usualLines[_data.progress.current_active_day % _usualLines.Length]], then: Listen);
        else _story.Tell(_lines, then: () => Delay(Pause, Listen));
    }

    void Listen() => _interactionBinder.Enabled = true;
}
