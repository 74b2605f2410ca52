namespace Fenholt.Level;

/// <summary>How a day stands. It is decided once, but for the hero who gets up again.</summary>
public enum DayOutcome
{
    Open,
    Won,

    /// <summary>With its last day the whole set: a new one has begun in the user's document.</summary>
    SetWon,

    /// <summary>The hero lies on the ground and may still get up.</summary>
    Fallen,
    Lost,

    /// <summary>The loss is accepted: a new set has begun in the user's document.</summary>
    BegunAnew,

    /// <summary>The player is on his way to the map.</summary>
    Left,
}
