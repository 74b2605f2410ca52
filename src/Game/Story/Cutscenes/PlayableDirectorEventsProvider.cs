namespace Fenholt.Story;

/// <summary>Provides the events of the director on its own object.</summary>
public sealed class PlayableDirectorEventsProvider : PlayableDirectorEventsProviderBase
{
    PlayableDirector _playableDirector = null!;

    protected override PlayableDirector? CutsceneInstance => _playableDirector;

    protected override void OnCreated() => _playableDirector = Require<PlayableDirector>();
    protected override void OnEnabled() => Subscribe();
    protected override void OnDisabled() => Unsubscribe();
}
