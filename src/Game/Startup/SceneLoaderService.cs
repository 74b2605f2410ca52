namespace Fenholt.Startup;

/// <summary>
/// Moves the program between its scenes, usually by way of the loading scene: that one is opened first,
/// asks for the rest of the way, and is closed when the wanted scene stands. It outlives them all.
/// </summary>
public sealed class SceneLoaderService : Component
{
    /// <summary>How far a scene comes before it is allowed to begin.</summary>
    const float Ready = 0.9f;

    public string loadingSceneID = "LoadingScene";

    /// <summary>Where the player is taken when another scene cannot be opened.</summary>
    public string fallbackSceneID = "MobileMainMenu";
    public SceneCatalog sceneCatalog = new();

    string? _nextScene;

    public event Action<float>? OnProgressChanged;
    public event Action? OnSceneLoaded;
    public event Action<string>? OnSceneWithNameLoaded;

    /// <summary>The loading scene is gone again, so the player sees where he wanted to go.</summary>
    public event Action? OnSceneUnloaded;

    /// <summary>Until the new scene stands; the old one may still be on its way out then.</summary>
    public bool sceneIsLoading { get; private set; }

    public string currentSceneID { get; private set; } = "";

    /// <summary>What was asked for last, also while another scene is still on its way.</summary>
    public string sceneToLoad { get; private set; } = "";

    /// <param name="seconds">With a delay, how much game time the old scene has left beside the new one.</param>
    public void LoadScene(string sceneID, bool withtransition, bool withDelay, float seconds)
    {
        sceneToLoad = sceneID;
        if (sceneIsLoading)
        {
            Log.Warning("SceneLoader. Trying to load another scene before scene loading is completed");
            return;
        }
        sceneIsLoading = true;
        var first = withtransition && World.Scenes.Knows(PathOf(loadingSceneID)) ? loadingSceneID : sceneID;
        StartRoutine(LoadSceneFromMemoryRoutine(first, withDelay ? seconds : 0));
    }

    public void ReloadScene() => LoadScene(sceneToLoad, withtransition: true, withDelay: false, seconds: 0);

    /// <summary>The loading scene stands and wants to make room for the scene that was asked for.</summary>
    public void LoadSceneNext()
    {
        Log.Info($"Loading scene {sceneToLoad}");
        if (sceneIsLoading) _nextScene = sceneToLoad;
        else LoadScene(sceneToLoad, withtransition: false, withDelay: false, seconds: 0);
    }

    IEnumerator<Wait> LoadSceneFromMemoryRoutine(string sceneID, float delay)
    {
        var previous = World.Scenes.Active;
        var loading = World.Scenes.Knows(PathOf(sceneID)) ? World.Scenes.Load(PathOf(sceneID), SceneMode.Additive) : null;
        if (loading is not null)
        {
            loading.AllowActivation = false;
            Report(loading);
            while (!loading.IsDone)
            {
                yield return Wait.EndOfFrame;
                loading.AllowActivation |= loading.Progress >= Ready;
                Report(loading);
            }
        }
        sceneIsLoading = false;
        if (loading is null or { HasFailed: true })
        {
            Log.Error($"Scene \"{sceneID}\" cannot be loaded");
            if (sceneID != fallbackSceneID && World.Scenes.Knows(PathOf(fallbackSceneID))) LoadScene(fallbackSceneID, withtransition: false, withDelay: false, seconds: 0);
            yield break;
        }

        var isArrival = currentSceneID == loadingSceneID;
        currentSceneID = sceneID;
        Tell(OnSceneLoaded);
        Tell(() => OnSceneWithNameLoaded?.Invoke(sceneID));
        EngineHelper.ColorLog($"Loading Scene was loaded {nameof(LoadSceneFromMemoryRoutine)} - {sceneID}");

        if (delay > 0) yield return Wait.Seconds(delay);
        if (!previous.IsLasting) yield return Wait.For(World.Scenes.Unload(previous));
        if (_nextScene is { } next)
        {
            _nextScene = null;
            LoadScene(next, withtransition: false, withDelay: false, seconds: 0);
        }
        if (isArrival) Tell(OnSceneUnloaded);
    }

    string PathOf(string sceneID) => sceneCatalog.getSceneMemoryPath(sceneID) ?? sceneID;

    void Report(SceneLoading loading) => OnProgressChanged?.Invoke(Math.Clamp(loading.Progress / Ready, 0, 1));

    /// <summary>A listener that fails must not leave two scenes open.</summary>
    void Tell(Action? listeners)
    {
        try { listeners?.Invoke(); }
        catch (Exception error) { Log.Exception(error, this); }
    }
}
