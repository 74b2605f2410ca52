/*
 * Binds the service components held in its fields as ready instances, so that classes which inject
 * them get these very objects. InstallBindings is the entry point and leaves two groups of
 * bindings to helper methods.
 */
namespace Fenholt.Startup;

/// <summary>Binds the services that all scenes can inject.</summary>
public sealed class ServicesInstaller : Installer
{
    public required GooglePlayServiceModule _googlePlayService;
    public required FirebaseServiceModule _firebaseService;
    public required UserAuthorizationService _userAuthorizationService;
    public required UserDataAccessService _personalDataAccessService;
    public required SceneLoaderService _sceneLoader;
    public required BootstrapServicesInitializer _bootstrapServicesInitializer;

    public override void InstallBindings()
    {
        BindExternalServices();
        BindSceneManagementServices();
        Bindings.Bind(_bootstrapServicesInitializer);
        // No field holds an instance of this one, so it is bound by its type alone.
        Bindings.Bind<PlayerControls>().Eagerly();
    }

    void BindExternalServices()
    {
        Bindings.Bind(_googlePlayService);
        Bindings.Bind(_firebaseService);
        Bindings.Bind(_userAuthorizationService);
        Bindings.Bind(_personalDataAccessService);
    }

    void BindSceneManagementServices() => Bindings.Bind(_sceneLoader);
}
