namespace Fenholt.Story;

/// <summary>The words with which the elder greets the hero.</summary>
public sealed class ChiefStartDialogue : Component
{
    public ConversationLine[] _lines = [];

    /// <summary>For players who know him. It changes every day.</summary>
    public ConversationLine[] _usualLines = [];

    StoryTeller _story = null!;
    UserDataAccessService _data = null!;
    ConversationLine[]? _greeting;

    [Inject]
    void Construct(StoryTeller story, UserDataAccessService data) => (_story, _data) = (story, data);

    public void Greet(bool isKnown, Action then)
    {
        _greeting = isKnown ? [_usualLines[_data.progress.current_active_day % _usualLines.Length]] : _lines;
        _story.Tell(_greeting, then, isAsked: true);
    }

    public void BreakOff()
    {
        if (_greeting is not null) _story.Drop(_greeting);
    }
}
