/*
 * Holds an array of lines and the index of the current one, and passes that line to the
 * DialoguePlayer to be typed or shown at once. SetConversationLines only stores the lines, so
 * StartDialogue has to follow before anything appears. Turning a page changes the index and runs
 * StartDialogue again, which also detects the end and tells the listeners.
 */
namespace Fenholt.Story;

/// <summary>Shows the lines of a conversation page by page.</summary>
public sealed class DialogueController : Component
{
    public required DialoguePlayer _dialoguePlayer;
    public SceneObject _leftButton = null!;
    public SceneObject _rightButton = null!;
    public SceneObject? _finalButton;
    public AudioManager? _dialogueAudioManager;
    public AudioPool? _changePagePool;

    public ConversationLine[]? conversationLines;
    public int conversationIndex;

    event Action? OnConversationComplete;

    public void AddCallBackOnConversationEnd(Action callback) => OnConversationComplete += callback;
    public void RemoveCallBackOnConversationEnd(Action callback) => OnConversationComplete -= callback;

    public void SetConversationLines(ConversationLine[] lines) => (conversationLines, conversationIndex) = (lines, 0);

    /// <summary>Shows the current line. After the last one, the conversation is complete.</summary>
    public void StartDialogue()
    {
        if (conversationLines is not { Length: > 0 } lines) return;
        _leftButton.SetActive(conversationIndex != 0);
        _rightButton.SetActive(conversationIndex != lines.Length - 1);
        if (conversationIndex >= lines.Length)
        {
            // An index equal to the length means that the player has read past the last line. With
            // three lines, the index goes from 2 to 3, the listeners are called, and it returns to
            // 2 so that it points to a line again.
            OnConversationComplete?.Invoke();
            // A listener may have started another conversation.
            if (conversationLines == lines && conversationIndex >= lines.Length) conversationIndex = lines.Length - 1;
            return;
        }
        var line = lines[conversationIndex];
        if (line.ConversationDone) _dialoguePlayer.ShowCompleteLine(line);
        else _dialoguePlayer.PlayLine(line);
        CheckForFinalButton();
    }

    public void ToNextLine()
    {
        if (conversationLines is not { } lines) return;
        // There is no page sound when the step leads past the last line, because no new page
        // appears.
        if (++conversationIndex < lines.Length) PlayPageSound();
        StartDialogue();
    }

    public void ToPreviousLine()
    {
        if (conversationLines is null || conversationIndex <= 0) return;
        conversationIndex--;
        StartDialogue();
        PlayPageSound();
    }

    /// <summary>Completes a line that is still being typed. Returns whether it was already complete.</summary>
    public bool CurrentLineCompleted()
    {
        if (conversationLines is not { Length: > 0 } lines) return false;
        var line = lines[conversationIndex];
        if (line.ConversationDone) return true;
        // This also marks the line as done, so the next ReadOn turns the page.
        _dialoguePlayer.ShowCompleteLine(line);
        return false;
    }

    /// <summary>Turns the page. If the line is still being typed, completes it instead.</summary>
    public void ReadOn()
    {
        if (CurrentLineCompleted()) ToNextLine();
    }

    /// <summary>
    /// Without lines the comparison is with null and therefore false, which hides the button.
    /// </summary>
    public void CheckForFinalButton() => _finalButton?.SetActive(conversationIndex == conversationLines?.Length - 1);

    public void EndDialogue()
    {
        _dialoguePlayer.ClearAndStop();
        OnConversationComplete?.Invoke();
        // From here on, turning pages and StartDialogue do nothing until new lines are set.
        conversationLines = null;
    }

    void PlayPageSound() => _dialogueAudioManager?.PlayAudio(_changePagePool);
}
