/*
 * Turns events at the walls into alerts by handing one of four prepared texts to the shared queue,
 * which decides when it is shown.
 */
namespace Fenholt.UI;

/// <summary>Warns of destroyed walls and of monsters, with the side of the town.</summary>
public sealed class BarricadeAlert : Component
{
    /// <summary>
    /// The queue compares arrays by reference, so an alert is recognised as a duplicate, or taken
    /// back, only through this same array.
    /// </summary>
    public ConversationLine[] leftBarricadeDestroyAlert = [];
    public ConversationLine[] rightBarricadeDestroyAlert = [];
    public ConversationLine[] monstersAttackingLeft = [];
    public ConversationLine[] monstersAttackingRight = [];
    public required AlertsQueueHolder alertQueue;

    public void AlertLeft() => alertQueue.QueueAlert(leftBarricadeDestroyAlert);
    public void AlertRight() => alertQueue.QueueAlert(rightBarricadeDestroyAlert);
    public void AlertMonstersLeft() => alertQueue.QueueAlert(monstersAttackingLeft);
    public void AlertMonstersRight() => alertQueue.QueueAlert(monstersAttackingRight);

    /// <summary>
    /// A direction other than left or right queues nothing.
    /// </summary>
    public void AlertMonstersWithDirection(WaveDirection direction)
    {
        if (direction == WaveDirection.Left) AlertMonstersLeft();
        else if (direction == WaveDirection.Right) AlertMonstersRight();
    }
}
