namespace Fenholt.Tests;

public class EngagementTests
{
    sealed class Watch : TimeProvider
    {
        TimeSpan _passed;

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
        public override long TimestampFrequency => TimeSpan.TicksPerSecond;
        public override long GetTimestamp() => _passed.Ticks;
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch + _passed;
        public void Wait(int seconds) => _passed += TimeSpan.FromSeconds(seconds);
    }

    [Fact]
    public void Only_time_in_the_foreground_is_counted()
    {
        var watch = new Watch();
        var document = new UserFullData();
        var recorder = new EngagementDataReciever { Clock = watch };
        recorder.AppEngagementStarted(document);

        watch.Wait(10);
        recorder.RecordTimePass();
        watch.Wait(5);
        recorder.OnApplicationFocus(false);
        watch.Wait(100);
        recorder.OnApplicationFocus(true);
        watch.Wait(1);
        recorder.RecordTimePass();

        var session = document.app_engagement!.sessions!["1"];
        Assert.Equal((16f, 0L, 116L), (session.inAppTime, session.start.Seconds, session.end.Seconds));
    }

    [Fact]
    public void Only_the_last_thousand_sessions_are_kept()
    {
        var sessions = Enumerable.Range(1, 1000).Select(number => KeyValuePair.Create($"{number}", new UserSession()));
        var document = new UserFullData { app_engagement = new() { sessionsCount = 1000, sessions = new(sessions) } };

        new EngagementDataReciever().AppEngagementStarted(document);

        Assert.Equal(Enumerable.Range(2, 1000).Select(number => $"{number}"), document.app_engagement.sessions!.Keys);
    }
}
