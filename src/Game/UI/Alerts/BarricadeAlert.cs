namespace Fenholt.UI;

/// <summary>Warns of fallen walls and of monsters, with the side they come from.</summary>
public sealed class BarricadeAlert : Component
{
    /// <summary>Whoever comes so soon after others belongs to them, and the player knows the side.</summary>
    const double OneAttack = 40;

    readonly Dictionary<WaveDirection, double> _attacks = [];

    public ConversationLine[] leftBarricadeDestroyAlert = [];
    public ConversationLine[] rightBarricadeDestroyAlert = [];
    public ConversationLine[] monstersAttackingLeft = [];
    public ConversationLine[] monstersAttackingRight = [];
    public required AlertsQueueHolder alertQueue;

    public void AlertLeft() => alertQueue.QueueAlert(leftBarricadeDestroyAlert);
    public void AlertRight() => alertQueue.QueueAlert(rightBarricadeDestroyAlert);
    public void AlertMonstersLeft() => alertQueue.QueueAlert(monstersAttackingLeft);
    public void AlertMonstersRight() => alertQueue.QueueAlert(monstersAttackingRight);

    public void AlertMonstersWithDirection(WaveDirection direction)
    {
        var isKnown = _attacks.TryGetValue(direction, out var last) && World.Time.Now - last < OneAttack;
        _attacks[direction] = World.Time.Now;
        if (isKnown) return;
        if (direction == WaveDirection.Left) AlertMonstersLeft();
        else if (direction == WaveDirection.Right) AlertMonstersRight();
    }
}
