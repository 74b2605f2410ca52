namespace Fenholt.Startup;

/// <summary>Shows the progress in the loading scene, and starts the next scene once the loading scene is open.</summary>
public sealed class SceneLoadingUI : Component
{
    public required LoadProgressBar progressBar;

    SceneLoaderService _sceneLoader = null!;

    [Inject]
    public void Construct(SceneLoaderService sceneLoader)
    {
        _sceneLoader = sceneLoader;
        sceneLoader.OnProgressChanged += Show;
    }

    protected override void OnFirstRun()
    {
        HideOthers();
        if (_sceneLoader.standsAside) return;
        _sceneLoader.LoadSceneNext();
        // A pause of the previous scene must not carry over to the next one.
        World.Time.ReleaseSceneHolds();
        World.Time.BaseScale = 1;
    }

    protected override void OnDestroyed() => _sceneLoader.OnProgressChanged -= Show;

    /// <summary>The previous scene may stay open a little longer, but must be neither visible nor clickable.</summary>
    void HideOthers()
    {
        foreach (var scene in World.Scenes.Open)
            if (scene != Object.Scene)
                foreach (var canvas in scene.FindAll<Canvas>())
                    canvas.Enabled = false;
    }

    /// <summary>Ignores the progress of the loading scene itself.</summary>
    void Show(float progress)
    {
        if (_sceneLoader.currentSceneID == _sceneLoader.loadingSceneID) progressBar.SetProgress(progress);
    }
}
