namespace Fenholt.Startup;

/// <summary>Measures the play time across all scenes.</summary>
public sealed class PlayTimeManager : Component
{
    double _sessionStartTime;

    /// <summary>Hours, minutes and seconds. After 24 hours the count starts again at zero.</summary>
    public string PlayTime => TimeSpan.FromSeconds(World.Time.Now - _sessionStartTime).ToString(@"hh\:mm\:ss");
    public int SessionCount { get; private set; }

    protected override void OnFirstRun() => RestartPlayTime();

    public void RestartPlayTime() => _sessionStartTime = World.Time.Now;
    public void IncrementGameSession() => SessionCount++;

    /// <summary>For a restart of the level.</summary>
    public void StartSession()
    {
        RestartPlayTime();
        IncrementGameSession();
    }
}
