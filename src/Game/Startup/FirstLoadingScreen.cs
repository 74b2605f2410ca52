namespace Fenholt.Startup;

/// <summary>The first loading screen. One bar shows the progress of the services and of the first scene.</summary>
public sealed class FirstLoadingScreen : Component
{
    public string sceneID = "MobileMainMenu";

    /// <summary>The fraction of the bar that belongs to the services.</summary>
    public float servicesProgressPartCoef = 0.3f;
    public bool loadNextScene = true;
    public required LoadProgressBar progressBar;

    BootstrapServicesInitializer _bootstrapServiceInstaller = null!;
    SceneLoaderService _sceneLoader = null!;

    [Inject]
    public void Construct(BootstrapServicesInitializer bootstrapServiceInstaller, SceneLoaderService sceneLoader)
    {
        (_bootstrapServiceInstaller, _sceneLoader) = (bootstrapServiceInstaller, sceneLoader);
        bootstrapServiceInstaller.onInitProgressChange += ShowServices;
        bootstrapServiceInstaller.onOperationFinished += LoadNextScene;
    }

    void ShowServices(float progress, Phrase service)
    {
        progressBar.setLoadingText(service);
        progressBar.SetProgress(servicesProgressPartCoef * progress);
    }

    void LoadNextScene()
    {
        if (!loadNextScene) return;
        progressBar.setLoadingText(Phrase.Of("loading.menu"));
        _bootstrapServiceInstaller.onInitProgressChange -= ShowServices;
        _sceneLoader.OnProgressChanged += ShowScene;
        _sceneLoader.OnSceneLoaded += Forget;
        _sceneLoader.LoadScene(sceneID, withtransition: true, withDelay: false, seconds: 0);
    }

    void ShowScene(float progress) => progressBar.SetProgress(servicesProgressPartCoef + (1 - servicesProgressPartCoef) * progress);

    void Forget()
    {
        _sceneLoader.OnProgressChanged -= ShowScene;
        _sceneLoader.OnSceneLoaded -= Forget;
    }
}
