namespace Fenholt.Tests;

/// <summary>A clock that only changes when a test sets it.</summary>
sealed class WallClock : TimeProvider
{
    DateTimeOffset _now = new(2026, 5, 4, 18, 30, 0, TimeSpan.Zero);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    public override DateTimeOffset GetUtcNow() => _now;
    public void Turn(double hours) => _now += TimeSpan.FromHours(hours);
}
