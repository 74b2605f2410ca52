namespace Fenholt.Meta;

/// <summary>Perks and talents are dealt after a won day, too, while the game stands still.</summary>
static class DealingTime
{
    public static TimeBase ClockOf(bool ignoresTimeScale) => ignoresTimeScale ? TimeBase.Unscaled : TimeBase.Game;
    public static Wait Pause(float seconds, bool ignoresTimeScale) => ignoresTimeScale ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
}
