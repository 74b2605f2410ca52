namespace Fenholt.Startup;

/// <summary>Measures the running game, also across its scenes.</summary>
public sealed class PlayTimeManager : Component
{
    double _sessionStartTime;

    /// <summary>Hours, minutes and seconds; a whole day starts again from nothing.</summary>
    public string PlayTime => TimeSpan.FromSeconds(World.Time.Now - _sessionStartTime).ToString(@"hh\:mm\:ss");
    public int SessionCount { get; private set; }

    protected override void OnFirstRun() => RestartPlayTime();

    public void RestartPlayTime() => _sessionStartTime = World.Time.Now;
    public void IncrementGameSession() => SessionCount++;
}
