namespace Fenholt.Story;

/// <summary>Lets the player page through a conversation.</summary>
public sealed class DialogueInputSubscriber(DialogueController dialogueController)
{
    bool _inputSubscribed;

    /// <summary>News goes by itself, and leaves the use key to the game.</summary>
    public bool TakesUseKey { get; init; }

    public void SubscribeInput()
    {
        if (_inputSubscribed) return;
        _inputSubscribed = true;
        InputEvents.OnSlideRight += dialogueController.ToNextLine;
        InputEvents.OnSlideLeft += dialogueController.ToPreviousLine;
        if (TakesUseKey) InputEvents.OnPage += ReadOn;
    }

    public void UnSubscribeInput()
    {
        if (!_inputSubscribed) return;
        _inputSubscribed = false;
        InputEvents.OnSlideRight -= dialogueController.ToNextLine;
        InputEvents.OnSlideLeft -= dialogueController.ToPreviousLine;
        if (TakesUseKey) InputEvents.OnPage -= ReadOn;
    }

    /// <summary>Whoever is quicker than the letters wants to read the line, not to miss its end.</summary>
    void ReadOn()
    {
        if (dialogueController.CurrentLineCompleted()) dialogueController.ToNextLine();
    }

    /// <summary>Nobody pages any more.</summary>
    public void ClearInputSubscriptions()
    {
        InputEvents.OnSlideRight = InputEvents.OnSlideLeft = null;
        _inputSubscribed = false;
    }
}
