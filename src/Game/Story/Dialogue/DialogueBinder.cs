namespace Fenholt.Story;

/// <summary>Says its line to whoever stands in its range and does not fight there, for as long as he stays.</summary>
public sealed class DialogueBinder : Component
{
    public required LightWeightSpotRange _spotRange;
    public required DialoguePlayer _dialogueController;
    public required DialogueAppearer _dialogueApearer;
    public required ConversationLine _conversationLine;

    [Inject(Optional = true)] StoryTeller? _story = null;

    protected override void OnEnabled()
    {
        _spotRange.OnEnter += Play;
        _spotRange.OnExit += Stop;
    }

    protected override void OnDisabled()
    {
        _spotRange.OnEnter -= Play;
        _spotRange.OnExit -= Stop;
        // The box does not stand below its speaker.
        if (_dialogueApearer.Alive()) Stop();
    }

    void Play()
    {
        if (_story is { IsInFight: true }) return;
        _dialogueApearer.TextBoxApear();
        _dialogueController.PlayLine(_conversationLine);
    }

    // Its words go with the box.
    void Stop() => _dialogueApearer.TextBoxDisapear();
}
