namespace Fenholt.Story;

public interface IPlayableDirectorEventsUser
{
    /// <summary>Users with higher values are informed first.</summary>
    int Order { get; }

    void OnPlayableDirectorStarted();
    void OnPlayableDirectorPaused();
    void OnPlayableDirectorStopped();
}
