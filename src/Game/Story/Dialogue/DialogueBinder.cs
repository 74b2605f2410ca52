namespace Fenholt.Story;

/// <summary>Says its line while the hero stands in its range, unless he is in a fight.</summary>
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
        // The box is not a child of its speaker, so it has to be closed here.
        if (_dialogueApearer.Alive()) Stop();
    }

    void Play()
    {
        if (_story is { IsInFight: true }) return;
        _dialogueApearer.TextBoxApear();
        _dialogueController.PlayLine(_conversationLine);
    }

    // The text disappears together with the box.
    void Stop() => _dialogueApearer.TextBoxDisapear();
}
