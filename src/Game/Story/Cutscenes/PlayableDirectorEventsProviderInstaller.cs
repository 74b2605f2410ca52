namespace Fenholt.Story;

public sealed class PlayableDirectorEventsProviderInstaller : Installer
{
    public required PlayableDirectorEventsProviderBase provider;

    public override void InstallBindings() => Bindings.Bind(provider);
}
