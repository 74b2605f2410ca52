namespace Fenholt.Startup;

/// <summary>The loading scene's own view: as soon as it stands it lets the loader go on, and shows how far that is.</summary>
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
        // A pause of the scene before must not reach the next one.
        World.Time.ReleaseSceneHolds();
        World.Time.BaseScale = 1;
    }

    protected override void OnDestroyed() => _sceneLoader.OnProgressChanged -= Show;

    /// <summary>The scene that is left may stay a moment longer, but nothing of it can be seen or pressed any more.</summary>
    void HideOthers()
    {
        foreach (var scene in World.Scenes.Open)
            if (scene != Object.Scene)
                foreach (var canvas in scene.FindAll<Canvas>())
                    canvas.Enabled = false;
    }

    /// <summary>The end of this scene's own way is no news.</summary>
    void Show(float progress)
    {
        if (_sceneLoader.currentSceneID == _sceneLoader.loadingSceneID) progressBar.SetProgress(progress);
    }
}
