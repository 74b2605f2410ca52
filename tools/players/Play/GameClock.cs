namespace Fenholt.Players;

/// <summary>Starts at a fixed date and follows the game's time, so that every run of a seed is the same.</summary>
public sealed class GameClock : TimeProvider
{
    static readonly DateTimeOffset s_start = new(2030, 5, 4, 9, 0, 0, TimeSpan.Zero);

    public World? World { get; set; }

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    public override DateTimeOffset GetUtcNow() => s_start.AddSeconds(World?.Time.Real ?? 0);
}
