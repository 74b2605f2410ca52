/*
 * Connects the static slide events to the page turning of one controller. The flag makes repeated
 * calls harmless: subscribing twice would otherwise turn two pages per slide. Subscriptions to
 * static events outlast a scene, so UnSubscribeInput has to be called when the conversation no
 * longer needs input.
 */
namespace Fenholt.Story;

/// <summary>Lets the player turn the pages of a conversation.</summary>
public sealed class DialogueInputSubscriber(DialogueController dialogueController)
{
    bool _inputSubscribed;

    public void SubscribeInput()
    {
        if (_inputSubscribed) return;
        _inputSubscribed = true;
        InputEvents.OnSlideRight += dialogueController.ToNextLine;
        InputEvents.OnSlideLeft += dialogueController.ToPreviousLine;
    }

    public void UnSubscribeInput()
    {
        if (!_inputSubscribed) return;
        _inputSubscribed = false;
        InputEvents.OnSlideRight -= dialogueController.ToNextLine;
        InputEvents.OnSlideLeft -= dialogueController.ToPreviousLine;
    }

    /// <summary>Removes all listeners of these keys.</summary>
    public void ClearInputSubscriptions()
    {
        InputEvents.OnSlideRight = InputEvents.OnSlideLeft = null;
        _inputSubscribed = false;
    }
}
