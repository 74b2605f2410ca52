/*
 * Measures how long the player has the game in front. AppEngagementStarted opens a session in the
 * document, and losing focus, quitting or calling RecordTimePass adds the time since
 * _inFrontSince, which is null in the background. Before a session is open, nothing is recorded.
 */
namespace Fenholt.Data;

/// <summary>Records the start and the active play time of the last thousand sessions.</summary>
public sealed class EngagementDataReciever
{
    const int engagementSessionsMaxRecordsCount = 1000;

    UserSession? _session;
    long? _inFrontSince;

    public TimeProvider Clock { get; set; } = TimeProvider.System;

    SavableTimestamp Now => SavableTimestamp.FromDateTime(Clock.GetLocalNow().DateTime);

    public void AppEngagementStarted(UserFullData document)
    {
        var engagement = document.app_engagement ??= new();
        var sessions = engagement.sessions ??= [];
        engagement.sessionsCount++;
        sessions[$"{engagement.sessionsCount}"] = _session = new UserSession(Now);
        // Keys are running numbers, so the oldest is found by subtraction: session 1001 removes
        // "1".
        if (sessions.Count > engagementSessionsMaxRecordsCount)
            sessions.Remove($"{engagement.sessionsCount - engagementSessionsMaxRecordsCount}");
        _inFrontSince = Clock.GetTimestamp();
    }

    public void OnApplicationFocus(bool focus)
    {
        // Has to run before the next line clears the start of the span.
        if (!focus) RecordTimePass();
        _inFrontSince = focus ? Clock.GetTimestamp() : null;
    }

    public void PerformOnQuitEngagementRecord() => RecordTimePass();

    /// <summary>Adds the time since the last call. Time in the background does not count.</summary>
    public void RecordTimePass()
    {
        if (_session is null) return;
        _session.SetEndTime(Now);
        if (_inFrontSince is not { } since) return;
        // Starts the next span here, so that no time is counted twice.
        _inFrontSince = Clock.GetTimestamp();
        _session.inAppTime += (float)Clock.GetElapsedTime(since, _inFrontSince.Value).TotalSeconds;
    }
}
