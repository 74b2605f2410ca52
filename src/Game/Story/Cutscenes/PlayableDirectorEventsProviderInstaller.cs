/*
 * Passes the given provider to the Installer base class, typed as
 * PlayableDirectorEventsProviderBase.
 */
namespace Fenholt.Story;

public sealed class PlayableDirectorEventsProviderInstaller(PlayableDirectorEventsProviderBase provider)
    : Installer<PlayableDirectorEventsProviderBase>(provider);
