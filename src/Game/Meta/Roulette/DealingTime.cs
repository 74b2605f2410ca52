namespace Fenholt.Meta;

/// <summary>A window that deals perks or talents. It also opens after a won day, while the game is paused.</summary>
public interface IDealer
{
    bool ignoresTimeScale { get; }
}

static class DealingTime
{
    public static TimeBase Clock(this IDealer dealer) => dealer.ignoresTimeScale ? TimeBase.Unscaled : TimeBase.Game;
    public static Wait Pause(this IDealer dealer, float seconds) => dealer.ignoresTimeScale ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
}
