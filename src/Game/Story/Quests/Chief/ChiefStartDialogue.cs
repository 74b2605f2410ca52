namespace Fenholt.Story;

/// <summary>The chief greets the player, who has come to talk to him, as soon as this wakes, and has something to ask for afterwards.</summary>
public sealed class ChiefStartDialogue : Component
{
    const float Pause = 1;

    public required ChiefInteractionBinder _interactionBinder;
    public ConversationLine[] _lines = [];

    /// <summary>For those who know him, another one each day.</summary>
    public ConversationLine[] _usualLines = [];

    StoryTeller _story = null!;
    UserDataAccessService _data = null!;
    ConversationLine[]? _greeting;

    [Inject]
    void Construct(StoryTeller story, UserDataAccessService data) => (_story, _data) = (story, data);

    protected override void OnFirstRun() => Greet();

    public void Greet()
    {
        var isKnown = _interactionBinder.IsTaught;
        _greeting = isKnown ? [_usualLines[_data.progress.current_active_day % _usualLines.Length]] : _lines;
        _story.Tell(_greeting, then: () =>
        {
            _greeting = null;
            Delay(isKnown ? 0 : Pause, () => _interactionBinder.Enabled = true);
        }, isAsked: true);
    }

    /// <returns>False: he had been heard out.</returns>
    public bool BreakOff()
    {
        if (_greeting is null) return false;
        _story.Drop(_greeting);
        _greeting = null;
        return true;
    }
}
