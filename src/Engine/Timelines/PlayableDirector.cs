namespace Fenholt.Engine;

public enum PlayState { Paused, Playing }

/// <summary>Plays a timeline in game time, once.</summary>
public sealed class PlayableDirector : Component
{
    const float BeforeStart = -1;

    public required Timeline Timeline { get; init; }

    float _moment = BeforeStart;

    public event Action? Played;
    public event Action? Paused;
    public event Action? Stopped;

    /// <summary>Also paused after it was stopped.</summary>
    public PlayState State { get; private set; }

    /// <summary>Starts at the beginning, or continues after a pause.</summary>
    public void Play()
    {
        if (State == PlayState.Playing) return;
        State = PlayState.Playing;
        if (_moment < 0) MoveTo(0);
        Played?.Invoke();
    }

    public void Pause()
    {
        if (State == PlayState.Paused) return;
        State = PlayState.Paused;
        Paused?.Invoke();
    }

    public void Stop()
    {
        if (_moment < 0) return;
        (_moment, State) = (BeforeStart, PlayState.Paused);
        foreach (var track in Timeline) track.End();
        Stopped?.Invoke();
    }

    protected override void OnFrame()
    {
        if (State == PlayState.Paused) return;
        MoveTo(_moment + World.Time.Delta);
        if (_moment >= Timeline.Duration) Stop();
    }

    // Otherwise code that waits for the end would wait for ever.
    protected override void OnDisabled() => Stop();

    void MoveTo(float moment)
    {
        var before = _moment;
        _moment = moment;
        foreach (var track in Timeline)
        {
            track.Move(before, moment);
            // A track may stop the timeline, and then every track has ended already.
            if (_moment != moment) return;
        }
    }
}
