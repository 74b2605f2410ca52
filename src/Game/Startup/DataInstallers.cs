namespace Fenholt.Startup;

public sealed class LoadedConfigsInstaller(LoadedConfigs configs) : Installer<LoadedConfigs>(configs);

public sealed class RemoteConfigProviderInstaller : Installer
{
    public required FirebaseRemoteConfigProvider _remoteConfigProvider;

    public override void InstallBindings() => Bindings.Bind(_remoteConfigProvider).As<RemoteConfigProvider>();
}
