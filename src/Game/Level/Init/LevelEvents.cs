/*
 * Defines the messages that end a day or leave the level. LevelProgressStateHandler hears them on
 * the event bus and changes its Outcome in response.
 */
namespace Fenholt.Level;

public enum WinType { DayEnded, EnemiesEnded }
public enum LooseType { PlayerDied, TownHallDestroyed }

public sealed class WinRulePassedEvent(WinType winType, DateTime invokeTime)
{
    public WinType winType { get; set; } = winType;
    public DateTime invokeTime { get; set; } = invokeTime;
}

public sealed class LooseLevelRulePassedEvent(LooseType looseType, DateTime invokeTime, object sender)
{
    public LooseType looseType { get; set; } = looseType;
    public DateTime invokeTime { get; set; } = invokeTime;
    /// <summary>
    /// For PlayerDied this must be the Player, or the handler logs an error and ignores the loss.
    /// </summary>
    public object sender { get; set; } = sender;
}

/// <summary>All listeners write their state into the user's data.</summary>
public sealed class SaveStateEvent;

public sealed class GoToMetaEvent(bool itWasUserIntent, DateTime invokeTime)
{
    public bool itWasUserIntent { get; set; } = itWasUserIntent;
    public DateTime invokeTime { get; set; } = invokeTime;
}
