namespace Fenholt.Startup;

/// <summary>
/// Moves the program between its scenes, usually by way of the loading scene: that one is opened first, the old scene
/// goes, and the wanted one takes their place. One such way runs at a time; a later wish changes where it ends.
/// </summary>
public sealed class SceneLoaderService : Component
{
    /// <summary>How far a scene comes before it is allowed to begin.</summary>
    const float Ready = 0.9f;

    public string loadingSceneID = "LoadingScene";

    /// <summary>Where the player is taken when another scene cannot be opened.</summary>
    public string fallbackSceneID = "MobileMainMenu";
    public SceneCatalog sceneCatalog = new();

    /// <summary>Else all scenes come by their address, as those that are downloaded by themselves always do.</summary>
    public bool loadFromMemoryPath = true;

    /// <summary>What came by its address, with the scene that needs it.</summary>
    readonly Dictionary<string, ContentBundle[]> _addressed = [];
    BundlesManager? _bundlesManager;
    ContentCatalogue? _content;
    BundleShelf? _shelf;

    public event Action<float>? OnProgressChanged;
    public event Action? OnSceneLoaded;
    public event Action<string>? OnSceneWithNameLoaded;

    /// <summary>The loading scene is gone again, so the player sees where he wanted to go.</summary>
    public event Action? OnSceneUnloaded;

    /// <summary>From the wish until the wanted scene stands alone.</summary>
    public bool sceneIsLoading { get; private set; }

    /// <summary>The present way is not its own.</summary>
    public bool standsAside { get; private set; }

    public string currentSceneID { get; private set; } = "";

    /// <summary>What was asked for last, also while another scene is still on its way.</summary>
    public string sceneToLoad { get; private set; } = "";

    [Inject(Optional = true)]
    public void Construct(BundlesManager? bundlesManager) => _bundlesManager = bundlesManager;

    [Inject(Optional = true)]
    public void ConstructContent(ContentCatalogue? content, BundleShelf? shelf) => (_content, _shelf) = (content, shelf);

    /// <param name="seconds">With a delay, how much game time the old scene has left beside the new one.</param>
    public void LoadScene(string sceneID, bool withtransition, bool withDelay, float seconds)
    {
        sceneToLoad = sceneID;
        if (sceneIsLoading) Log.Warning("SceneLoader. Trying to load another scene before scene loading is completed");
        else StartRoutine(Travel(withtransition, withDelay ? seconds : 0));
    }

    public void ReloadScene() => LoadScene(sceneToLoad, withtransition: true, withDelay: false, seconds: 0);

    /// <summary>The loading scene stands. Whoever opened it by itself has no way under way that would go on.</summary>
    public void LoadSceneNext()
    {
        Log.Info($"Loading scene {sceneToLoad}");
        if (!sceneIsLoading) LoadScene(sceneToLoad, withtransition: false, withDelay: false, seconds: 0);
    }

    /// <summary>Before the scene itself, which reads its pictures at once.</summary>
    public void LoadSceneResources(string sceneID)
    {
        if (sceneCatalog.getSceneRequiredBundle(sceneID) is { } bundle) _bundlesManager?.LoadFromCacheWithAllDependencies(bundle);
    }

    public void UnloadSceneResources(string sceneID)
    {
        if (sceneCatalog.getSceneRequiredBundle(sceneID) is { } bundle) _bundlesManager?.UnloadBundleWithAllDependencies(bundle);
        else Log.Info($"Nothing to unload in scene {sceneID}");
    }

    /// <summary>Somebody else changes the scenes; whoever wants another one meanwhile has to ask again.</summary>
    public void StandAside() => (sceneIsLoading, standsAside) = (true, true);

    /// <summary>The player is where the other one has led him, or in the menu if that is nowhere.</summary>
    public void GoOn()
    {
        sceneIsLoading = standsAside = false;
        if (World.Scenes.Active.IsLasting)
        {
            LoadScene(fallbackSceneID, withtransition: false, withDelay: false, seconds: 0);
            return;
        }
        var arrived = sceneToLoad = currentSceneID = World.Scenes.Active.Name;
        UnloadOtherResources();
        Tell(OnSceneLoaded);
        Tell(() => OnSceneWithNameLoaded?.Invoke(arrived));
        Tell(OnSceneUnloaded);
    }

    IEnumerator<Wait> Travel(bool byLoadingScene, float farewell)
    {
        sceneIsLoading = true;
        string wanted;
        do
        {
            if (byLoadingScene && currentSceneID != loadingSceneID && World.Scenes.Knows(PathOf(loadingSceneID)))
            {
                // While the old scene says farewell, the new one can make itself ready.
                if (farewell > 0 && AddressOf(sceneToLoad) is null)
                {
                    LoadSceneResources(sceneToLoad);
                    World.Scenes.Expect(PathOf(sceneToLoad));
                }
                yield return Wait.For(StartRoutine(Change(loadingSceneID, farewell)));
                farewell = 0;
            }
            wanted = sceneToLoad;
            yield return Wait.For(StartRoutine(Change(wanted, farewell)));
            byLoadingScene = true;
        }
        while (wanted != sceneToLoad);
        UnloadOtherResources();
        sceneIsLoading = false;
    }

    /// <summary>One scene takes the place of another.</summary>
    IEnumerator<Wait> Change(string sceneID, float farewell)
    {
        var previous = World.Scenes.Active;
        if (AddressOf(sceneID) is { } address) yield return Wait.For(StartRoutine(LoadByAddress(sceneID, address)));
        if (!_addressed.ContainsKey(sceneID)) LoadSceneResources(sceneID);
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
        if (loading is null or { HasFailed: true })
        {
            Log.Error($"Scene \"{sceneID}\" cannot be loaded");
            if (sceneToLoad == sceneID && World.Scenes.Knows(PathOf(fallbackSceneID))) sceneToLoad = fallbackSceneID;
            yield break;
        }

        var isArrival = currentSceneID == loadingSceneID;
        currentSceneID = sceneID;
        Tell(OnSceneLoaded);
        Tell(() => OnSceneWithNameLoaded?.Invoke(sceneID));
        EngineHelper.ColorLog($"Loading Scene was loaded {sceneID}");

        if (farewell > 0) yield return Wait.Seconds(farewell);
        if (!previous.IsLasting) yield return Wait.For(World.Scenes.Unload(previous));
        if (isArrival) Tell(OnSceneUnloaded);
    }

    /// <summary>Not before the player has arrived: he may have left a day only to begin it anew.</summary>
    void UnloadOtherResources()
    {
        var needed = sceneCatalog.getSceneRequiredBundle(currentSceneID);
        foreach (var scene in sceneCatalog.scenes)
            if (scene.sceneMainBundle is { } bundle && bundle != needed && _bundlesManager?.Open.Contains(bundle) == true)
                UnloadSceneResources(scene.sceneName);
        foreach (var scene in _addressed.Keys.Where(scene => scene != currentSceneID).ToArray())
        {
            _addressed.Remove(scene, out var bundles);
            foreach (var bundle in bundles!) _shelf!.Close(bundle);
        }
    }

    string? AddressOf(string sceneID) =>
        sceneCatalog.findSceneByName(sceneID) is { } address && _content?.Knows(address) == true
            && (!loadFromMemoryPath || sceneCatalog.getRemoteScenes().Contains(address))
            ? address
            : null;

    IEnumerator<Wait> LoadByAddress(string sceneID, string address)
    {
        if (_addressed.ContainsKey(sceneID)) yield break;
        var content = _content!.DownloadDependencies(address);
        while (!content.IsDone) yield return Wait.NextFrame;
        if (content.Error is { } error) Log.Error($"Scene loading failed: {error.Message}");
        else
        {
            _addressed[sceneID] = [.. content.Parts.Select(static part => (ContentBundle)part.Result!)];
            foreach (var bundle in _addressed[sceneID]) _shelf!.Add(bundle);
        }
        content.Release();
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
