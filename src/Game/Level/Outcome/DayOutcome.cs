namespace Fenholt.Level;

/// <summary>The state of a day. It is decided only once, except when the hero is revived.</summary>
public enum DayOutcome
{
    Open,
    Won,

    /// <summary>The last day is won, and with it the set. The user's data already contains a new set.</summary>
    SetWon,

    /// <summary>The hero is dead but can still be revived.</summary>
    Fallen,
    Lost,

    /// <summary>The loss is accepted. The user's data already contains a new set.</summary>
    BegunAnew,

    /// <summary>The player is leaving the level.</summary>
    Left,
}
