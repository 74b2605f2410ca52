namespace Fenholt.Story;

/// <summary>Lets a unit say a short line.</summary>
public sealed class PunchlineController : Component
{
    public required DialogueAppearer _dialogueAppearer;
    public required DialoguePlayer _dialoguePlayer;

    /// <summary>Seconds for which the line is shown, counted from its first letter.</summary>
    public float _showTime = 1;

    public void TriggerPunchline(ConversationLine line) => TriggerPunchline(line, _showTime);

    /// <param name="seconds">As <see cref="_showTime"/>.</param>
    public void TriggerPunchline(ConversationLine line, float seconds) => StartRoutine(Say(_dialogueAppearer, _dialoguePlayer, line, seconds));

    /// <summary>A routine, for callers that have to wait for the end.</summary>
    public static IEnumerator<Wait> Say(DialogueAppearer box, DialoguePlayer words, ConversationLine line, float seconds)
    {
        box.TextBoxApear();
        words.PlayLine(line);
        yield return Wait.Seconds(seconds);
        if (!box.Alive()) yield break;
        box.TextBoxDisapear();
        words.ClearAndStop();
    }

    // The bubble is not a child of its speaker, and must not stay longer than he does.
    protected override void OnDisabled() => _dialogueAppearer.TextBoxDisapear();
    protected override void OnDestroyed() => _dialogueAppearer._dialogueBox.Destroy();
}
