/*
 * Entering the spot starts one routine, which plays the message, waits until it is marked as done
 * and then clears everything away. The spot is heard only while the component is enabled.
 */
namespace Fenholt.Story;

/// <summary>A character speaks to the hero, only once.</summary>
public sealed class TextOverCharacterZone : Component
{
    /// <summary>
    /// Seconds between two looks at the message: if it is done at second 4, the box closes at
    /// second 6.
    /// </summary>
    const float Interval = 3, StaysAfter = 10;

    public required LightWeightSpotRange playerSpot;
    public required DialogueAppearer _dialogueAppearer;
    public required DialoguePlayer _dialoguePlayer;
    public required ConversationLine _message;

    /// <summary>Keeps the text above the character's head.</summary>
    public required IndependantMoveWith overHeadTransform;

    Routine? _telling;
    [Inject(Optional = true)] StoryTeller? _story = null;

    protected override void OnEnabled() => playerSpot.OnEnter += ShowText;
    protected override void OnDisabled() => playerSpot.OnEnter -= ShowText;

    public void ShowText()
    {
        // The hero can enter again while the routine still runs, so its handle is checked as well
        // as the message.
        if (_message.ConversationDone || _telling is { IsOver: false }) return;
        // The character would reveal himself to the undead.
        if (_story is { IsUnderSiege: true }) return;
        overHeadTransform.Object.SetActive(true);
        _dialogueAppearer.TextBoxApear();
        _telling = StartRoutine(Tell());
    }

    IEnumerator<Wait> Tell()
    {
        _dialoguePlayer.PlayLine(_message);
        while (!_message.ConversationDone) yield return Wait.Seconds(Interval);
        _dialogueAppearer.TextBoxDisapear();
        Delay(StaysAfter, overHeadTransform.Object.Destroy);
    }
}
