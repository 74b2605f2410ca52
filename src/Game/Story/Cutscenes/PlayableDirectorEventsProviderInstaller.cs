using Fenholt.Cutscenes;

namespace Fenholt.Installers;

public sealed class PlayableDirectorEventsProviderInstaller : Installer
{
    public required PlayableDirectorEventsProviderBase provider;

    public override void InstallBindings() => Bindings.Bind(provider);
}
