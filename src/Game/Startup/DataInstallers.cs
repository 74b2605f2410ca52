namespace Fenholt.Startup;

public sealed class LoadedConfigsInstaller : Installer
{
    public required LoadedConfigs configs;

    public override void InstallBindings() => Bindings.Bind(configs);
}

public sealed class RemoteConfigProviderInstaller : Installer
{
    public required FirebaseRemoteConfigProvider _remoteConfigProvider;

    public override void InstallBindings() => Bindings.Bind(_remoteConfigProvider).As<RemoteConfigProvider>();
}
