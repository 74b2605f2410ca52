using Fenholt.Reusable.DialogueSystem.TextSystem;

namespace Fenholt.UI;

/// <summary>Shows short messages one after another.</summary>
public sealed class AlertsQueueHolder : Component
{
    readonly Queue<ConversationLine[]> _customAlerts = [];

    public int QueueCount => _customAlerts.Count;

    public void QueueAlert(ConversationLine[] lines) => _customAlerts.Enqueue(lines);
}
