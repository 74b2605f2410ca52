/*
 * Turns the Played, Paused and Stopped events of one director into calls to the registered users.
 * Derived classes supply the director through CutsceneInstance and decide when to call Subscribe
 * and Unsubscribe. The three events all go through Tell, which drops repeated states, then invokes
 * the scene event and after it the users.
 */
namespace Fenholt.Story;

/// <summary>Informs all users of a cutscene, in a fixed order, when it starts, pauses and stops.</summary>
public abstract class PlayableDirectorEventsProviderBase : Component
{
    public readonly SceneEvent<PlayableDirector> Started = [], Paused = [], Stopped = [];

    readonly List<IPlayableDirectorEventsUser> _users = [];
    PlayableDirector? _subscribedDirector;
    PlayState _previousPlayState;

    protected abstract PlayableDirector? CutsceneInstance { get; }

    public void AddUser(IPlayableDirectorEventsUser user)
    {
        if (_users.Contains(user)) return;
        // Finds the first user with a lower order, so users of equal order stay in the sequence in
        // which they were added. Adding 5 to 9, 5, 1 gives index 2; adding 0 finds none and goes
        // to the end.
        var place = _users.FindIndex(other => other.Order < user.Order);
        _users.Insert(place < 0 ? _users.Count : place, user);
    }

    public void RemoveUser(IPlayableDirectorEventsUser user) => _users.Remove(user);

    protected void Subscribe()
    {
        // The same director may be offered again; its handlers must not be added twice.
        if (_subscribedDirector == CutsceneInstance) return;
        Unsubscribe();
        _subscribedDirector = CutsceneInstance;
        if (_subscribedDirector is null) return;
        _subscribedDirector.Played += TellStarted;
        _subscribedDirector.Paused += TellPaused;
        _subscribedDirector.Stopped += TellStopped;
    }

    protected void Unsubscribe()
    {
        if (_subscribedDirector is null) return;
        _subscribedDirector.Played -= TellStarted;
        _subscribedDirector.Paused -= TellPaused;
        _subscribedDirector.Stopped -= TellStopped;
        _subscribedDirector = null;
    }

    void TellStarted() => Tell(Started, static user => user.OnPlayableDirectorStarted());
    void TellPaused() => Tell(Paused, static user => user.OnPlayableDirectorPaused());
    void TellStopped() => Tell(Stopped, static user => user.OnPlayableDirectorStopped());

    void Tell(SceneEvent<PlayableDirector> listeners, Action<IPlayableDirectorEventsUser> tell)
    {
        var state = _subscribedDirector!.State;
        if (state == _previousPlayState) return;
        // Stored before anyone is told, so that an event raised during the calls with the same
        // state ends at the check above.
        _previousPlayState = state;
        listeners.Invoke(_subscribedDirector);
        // Copied, because users may remove themselves during the call.
        foreach (var user in _users.ToArray()) tell(user);
    }
}
