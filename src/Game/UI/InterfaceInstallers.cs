namespace Fenholt.UI;

public sealed class SettingsUIInstaller : Installer
{
    public required SettingsUI _settings;

    public override void InstallBindings() => Bindings.Bind(_settings).Eagerly();
}

public sealed class UserInterfaceInstaller : Installer
{
    public required UserInterface _userInterface;
    public required UserResourcesView _userResourcesView;

    public override void InstallBindings()
    {
        Bindings.Bind(_userInterface).Eagerly();
        Bindings.Bind(_userResourcesView).Eagerly();
    }
}

public sealed class GameUIControllerInstaller : Installer
{
    public required GameUIController gameUI;

    public override void InstallBindings() => Bindings.Bind(gameUI).Eagerly();
}
