/*
 * Initializes the scene's BundlesManager with services from the program's container and binds it
 * for others. It is bound even if the cache folder cannot be used, because shipped bundles can
 * still be opened then.
 */
namespace Fenholt.Startup;

public sealed class BundlesManagerInstaller : Installer
{
    public required BundlesManager BundlesManager;

    public override void InstallBindings()
    {
        var program = World.Container;
        try
        {
            BundlesManager.Init(
                program.Resolve<AppHost>().DataFolder, program.Resolve<BundleShelf>(), program.Resolve<ShippedPack>(), program.Resolve<IBackgroundDownloads>());
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"BundlesManager init failed. Its work will be incorrect. Exception: {error.Message}");
        }
        Bindings.Bind(BundlesManager);
    }
}
