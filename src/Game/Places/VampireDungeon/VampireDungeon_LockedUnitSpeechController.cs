namespace Fenholt.Places;

/// <summary>The caged pig calls for help.</summary>
public sealed class VampireDungeon_LockedUnitSpeechController : Component
{
    public required DialogueAppearer _dialogueAppearer;
    public required DialoguePlayer _dialoguePlayer;
    public required VampireDungeon_LockedUnitController _lockedUnitController;
    public ConversationLine[] _helpSpeechLines = [];

    /// <summary>Said once the cage is unlocked.</summary>
    public required ConversationLine _whenUnlocked;
    public float _timeBetweenSpeech;

    Refrain? _calls;
    StoryTeller _story = null!;

    /// <summary>False while a cutscene, a speech or the key hint at the cage would cover the pig's words.</summary>
    bool MayCall => !_story.HasFloor && !_story.IsInterrupted && !_lockedUnitController.IsHelpNear;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    // The object is only active while the hero is in the room, so the calls start again at each visit.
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
