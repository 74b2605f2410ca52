/*
 * Registers interface objects that already exist as eager bindings. The required fields of
 * UserInterfaceInstaller must be set before InstallBindings runs, because it binds the objects
 * they hold.
 */
namespace Fenholt.UI;

public sealed class SettingsUIInstaller(SettingsUI settings) : Installer<SettingsUI>(settings, isEager: true);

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

public sealed class GameUIControllerInstaller(GameUIController gameUI) : Installer<GameUIController>(gameUI, isEager: true);
