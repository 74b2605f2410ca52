namespace Fenholt.UI;

/// <summary>Shows short messages to the player, each for a while or until he has read it.</summary>
public sealed class AlertsQueueHolder : Component
{
    /// <summary>Limits how soon a long alert disappears. Its letters appear one by one, about twice as fast.</summary>
    const float LettersPerSecond = 15;

    public float _disappearTime = 4;
    public required AlertsDialogueBox _alertDialogueBox;

    readonly List<ConversationLine[]> _customAlerts = [];
    StoryTeller _story = null!;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    /// <summary>How many alerts are waiting.</summary>
    public int QueueCount => _customAlerts.Count - (IsShowing ? 1 : 0);

    /// <summary>True while an alert is on the screen.</summary>
    public bool IsShowing => _customAlerts.Exists(_story.IsTelling);

    /// <summary>An alert that is already shown or waiting is not queued again. In a busy night it would come too late.</summary>
    public void QueueAlert(ConversationLine[] lines)
    {
        if (_customAlerts.Contains(lines)) return;
        _customAlerts.Add(lines);
        var letters = lines.Sum(line => line.Text.In(World.Language).Length);
        _story.Tell(_alertDialogueBox, lines, then: SkipAlert, MathF.Max(_disappearTime, letters / LettersPerSecond));
    }

    /// <summary>Removes an alert that is no longer true.</summary>
    public void TakeBack(ConversationLine[] lines)
    {
        if (_customAlerts.Remove(lines)) _story.Drop(lines);
    }

    /// <summary>Alerts are shown in their order, so the one that has ended is always the first.</summary>
    public void SkipAlert()
    {
        if (_customAlerts is not [var first, ..]) return;
        _customAlerts.RemoveAt(0);
        _story.Drop(first);
    }
}
