namespace Fenholt.Story;

/// <summary>Lets a unit say something in passing.</summary>
public sealed class PunchlineController : Component
{
    public DialogueAppearer _dialogueAppearer = null!;
    public DialoguePlayer _dialoguePlayer = null!;

    /// <summary>From its first letter on.</summary>
    public float _showTime = 1;

    public void TriggerPunchline(ConversationLine line) => TriggerPunchline(line, _showTime);

    /// <param name="seconds">From its first letter on.</param>
    public void TriggerPunchline(ConversationLine line, float seconds)
    {
        _dialogueAppearer.TextBoxApear();
        StartRoutine(Say(line, seconds));
    }

    // Its bubble goes its own way, and must not outlive it.
    protected override void OnDisabled() => _dialogueAppearer.TextBoxDisapear();
    protected override void OnDestroyed() => _dialogueAppearer._dialogueBox.Destroy();

    IEnumerator<Wait> Say(ConversationLine line, float seconds)
    {
        _dialoguePlayer.PlayLine(line);
        yield return Wait.Seconds(seconds);
        _dialogueAppearer.TextBoxDisapear();
    }
}
