namespace Fenholt.UI;

/// <summary>Short messages for the player, each for a while or until he has paged through it.</summary>
public sealed class AlertsQueueHolder : Component
{
    public float _disappearTime = 4;
    public required AlertsDialogueBox _alertDialogueBox;

    readonly List<ConversationLine[]> _customAlerts = [];
    StoryTeller _story = null!;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    /// <summary>How many wait.</summary>
    public int QueueCount => _customAlerts.Count - (IsShowing ? 1 : 0);

    /// <summary>An alert is on the screen.</summary>
    public bool IsShowing => _customAlerts.Exists(_story.IsTelling);

    /// <summary>What is on the screen or waits already is not said again: in a busy night the news would come too late.</summary>
    public void QueueAlert(ConversationLine[] lines)
    {
        if (_customAlerts.Contains(lines)) return;
        _customAlerts.Add(lines);
        _story.Tell(_alertDialogueBox, lines, then: SkipAlert, _disappearTime);
    }

    /// <summary>It is no longer true.</summary>
    public void TakeBack(ConversationLine[] lines)
    {
        if (_customAlerts.Remove(lines)) _story.Drop(lines);
    }

    /// <summary>They come in their order, so that it is always the first that has been heard.</summary>
    public void SkipAlert()
    {
        if (_customAlerts is not [var first, ..]) return;
        _customAlerts.RemoveAt(0);
        _story.Drop(first);
    }
}
