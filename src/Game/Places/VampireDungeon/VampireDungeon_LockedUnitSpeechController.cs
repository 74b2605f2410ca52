namespace Fenholt.Places;

/// <summary>The pig in the cage would like to be somewhere else.</summary>
public sealed class VampireDungeon_LockedUnitSpeechController : Component
{
    public required DialogueAppearer _dialogueAppearer;
    public required DialoguePlayer _dialoguePlayer;
    public required VampireDungeon_LockedUnitController _lockedUnitController;
    public ConversationLine[] _helpSpeechLines = [];

    /// <summary>Now somebody only has to come.</summary>
    public required ConversationLine _whenUnlocked;
    public float _timeBetweenSpeech;

    Refrain? _calls;
    StoryTeller _story = null!;

    /// <summary>Else the bars of a scene would cut his words, or they would lie behind the box of the story, or below the key that frees him.</summary>
    bool MayCall => !_story.HasFloor && !_story.IsInterrupted && !_lockedUnitController.IsHelpNear;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    // Stands among what is only there while the hero is.
    protected override void OnEnabled() => StartRoutine(CallForHelp());
    protected override void OnDisabled() => _dialogueAppearer.TextBoxDisapear();

    protected override void OnFrame()
    {
        if (!MayCall || _lockedUnitController.UnitFreed) _dialogueAppearer.TextBoxDisapear();
    }

    IEnumerator<Wait> CallForHelp()
    {
        _calls ??= new(_helpSpeechLines);
        while (!_lockedUnitController.UnitFreed)
        {
            yield return Wait.Until(() => MayCall);
            if (_lockedUnitController.UnitFreed) yield break;
            _lockedUnitController.PlayPigSound();
            var line = _lockedUnitController.IsUnlocked ? _whenUnlocked : _calls.Next(World.Random);
            yield return Wait.For(StartRoutine(PunchlineController.Say(_dialogueAppearer, _dialoguePlayer, line, _timeBetweenSpeech)));
            yield return Wait.Seconds(_timeBetweenSpeech);
        }
    }
}
