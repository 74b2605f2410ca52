namespace Fenholt.Story;

public interface IPlayableDirectorEventsUser
{
    /// <summary>The highest is told first.</summary>
    int Order { get; }

    void OnPlayableDirectorStarted();
    void OnPlayableDirectorPaused();
    void OnPlayableDirectorStopped();
}
