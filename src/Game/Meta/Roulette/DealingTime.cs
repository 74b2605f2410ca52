namespace Fenholt.Meta;

/// <summary>A window with perks or talents. It opens after a won day, too, while the game stands still.</summary>
public interface IDealer
{
    bool ignoresTimeScale { get; }
}

static class DealingTime
{
    public static TimeBase Clock(this IDealer dealer) => dealer.ignoresTimeScale ? TimeBase.Unscaled : TimeBase.Game;
    public static Wait Pause(this IDealer dealer, float seconds) => dealer.ignoresTimeScale ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
}
