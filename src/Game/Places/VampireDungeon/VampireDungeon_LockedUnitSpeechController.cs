namespace Fenholt.Places;

/// <summary>The pig in the cage would like to be somewhere else.</summary>
public sealed class VampireDungeon_LockedUnitSpeechController : Component
{
    public DialogueAppearer _dialogueAppearer = null!;
    public DialoguePlayer _dialoguePlayer = null!;
    public VampireDungeon_LockedUnitController _lockedUnitController = null!;
    public ConversationLine[] _helpSpeechLines = [];
    public float _timeBetweenSpeech;

    int _calls;

    // Stands among what is only there while the hero is.
    protected override void OnEnabled() => StartRoutine(CallForHelp());
    protected override void OnDisabled() => _dialogueAppearer.TextBoxDisapear();

    IEnumerator<Wait> CallForHelp()
    {
        while (!_lockedUnitController.UnitFreed)
        {
            _dialogueAppearer.TextBoxApear();
            _dialoguePlayer.PlayLine(_helpSpeechLines[_calls++ % _helpSpeechLines.Length]);
            _lockedUnitController.PlayPigSound();
            yield return Wait.Seconds(_timeBetweenSpeech);
            _dialogueAppearer.TextBoxDisapear();
            _dialoguePlayer.ClearAndStop();
            yield return Wait.Seconds(_timeBetweenSpeech);
        }
    }
}
