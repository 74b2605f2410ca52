/*
 * Joins the injected provider's list when enabled and leaves it when disabled. Injection has to
 * come before OnEnabled, which already needs the provider.
 */
namespace Fenholt.Story;

/// <summary>Reacts to the start and the end of a cutscene.</summary>
public abstract class PlayableDirectorEventsUser : Component, IPlayableDirectorEventsUser
{
    /// <summary>
    /// AddUser places the user by this value, so a change made while it is enabled does not move
    /// it.
    /// </summary>
    public int _order;

    protected PlayableDirectorEventsProviderBase DirectorEventsProvider { get; private set; } = null!;
    public int Order => _order;

    [Inject]
    void Construct(PlayableDirectorEventsProviderBase directorEventsProvider) => DirectorEventsProvider = directorEventsProvider;

    protected override void OnEnabled() => DirectorEventsProvider.AddUser(this);
    protected override void OnDisabled() => DirectorEventsProvider.RemoveUser(this);

    public abstract void OnPlayableDirectorStarted();
    public virtual void OnPlayableDirectorPaused() { }
    public abstract void OnPlayableDirectorStopped();
}
