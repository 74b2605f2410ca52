namespace Fenholt.Story;

/// <summary>Lets a unit say something in passing.</summary>
public sealed class PunchlineController : Component
{
    public required DialogueAppearer _dialogueAppearer;
    public required DialoguePlayer _dialoguePlayer;

    /// <summary>From its first letter on.</summary>
    public float _showTime = 1;

    public void TriggerPunchline(ConversationLine line) => TriggerPunchline(line, _showTime);

    /// <param name="seconds">From its first letter on.</param>
    public void TriggerPunchline(ConversationLine line, float seconds) => StartRoutine(Say(_dialogueAppearer, _dialoguePlayer, line, seconds));

    /// <summary>For whoever has something to do once it is said.</summary>
    public static IEnumerator<Wait> Say(DialogueAppearer box, DialoguePlayer words, ConversationLine line, float seconds)
    {
        box.TextBoxApear();
        words.PlayLine(line);
        yield return Wait.Seconds(seconds);
        if (!box.Alive()) yield break;
        box.TextBoxDisapear();
        words.ClearAndStop();
    }

    // Its bubble goes its own way, and must not outlive it.
    protected override void OnDisabled() => _dialogueAppearer.TextBoxDisapear();
    protected override void OnDestroyed() => _dialogueAppearer._dialogueBox.Destroy();
}
