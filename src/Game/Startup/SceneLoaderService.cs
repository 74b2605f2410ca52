namespace Fenholt.Startup;

/// <summary>
/// Changes scenes. Usually it opens the loading scene, closes the old scene and then opens the wanted one.
/// Only one change runs at a time. A request during a change replaces its destination.
/// </summary>
public sealed class SceneLoaderService : Component
{
    /// <summary>The progress at which a scene is loaded and only waits to be activated.</summary>
    const float Ready = 0.9f;

    public string loadingSceneID = "LoadingScene";

    /// <summary>Opened if the wanted scene cannot be loaded.</summary>
    public string fallbackSceneID = "MobileMainMenu";
    public SceneCatalog sceneCatalog = new();

    /// <summary>If false, all scenes are loaded by their address in the content catalogue, as remote scenes always are.</summary>
    public bool loadFromMemoryPath = true;

    /// <summary>The bundles of each open scene that was loaded by its address.</summary>
    readonly Dictionary<string, ContentBundle[]> _addressed = [];
    BundlesManager? _bundlesManager;
    ContentCatalogue? _content;
    BundleShelf? _shelf;

    public event Action<float>? OnProgressChanged;
    public event Action? OnSceneLoaded;
    public event Action<string>? OnSceneWithNameLoaded;

    /// <summary>The loading scene is closed, so the player sees the wanted scene.</summary>
    public event Action? OnSceneUnloaded;

    /// <summary>True from the request until only the wanted scene is open.</summary>
    public bool sceneIsLoading { get; private set; }

    /// <summary>Another component changes the scenes at the moment.</summary>
    public bool standsAside { get; private set; }

    public string currentSceneID { get; private set; } = "";

    /// <summary>The scene that was requested last. It may still be loading.</summary>
    public string sceneToLoad { get; private set; } = "";

    [Inject(Optional = true)]
    public void Construct(BundlesManager? bundlesManager) => _bundlesManager = bundlesManager;

    [Inject(Optional = true)]
    public void ConstructContent(ContentCatalogue? content, BundleShelf? shelf) => (_content, _shelf) = (content, shelf);

    /// <param name="seconds">With a delay, the game time for which the old scene stays open beside the new one.</param>
    public void LoadScene(string sceneID, bool withtransition, bool withDelay, float seconds)
    {
        sceneToLoad = sceneID;
        if (sceneIsLoading) Log.Warning("SceneLoader. Trying to load another scene before scene loading is completed");
        else StartRoutine(Travel(withtransition, withDelay ? seconds : 0));
    }

    public void ReloadScene() => LoadScene(sceneToLoad, withtransition: true, withDelay: false, seconds: 0);

    /// <summary>Called by the loading scene once it is open. Loads the wanted scene, unless a running change does that already.</summary>
    public void LoadSceneNext()
    {
        Log.Info($"Loading scene {sceneToLoad}");
        if (!sceneIsLoading) LoadScene(sceneToLoad, withtransition: false, withDelay: false, seconds: 0);
    }

    /// <summary>Must be called before the scene is loaded, because the scene reads its pictures at once.</summary>
    public void LoadSceneResources(string sceneID)
    {
        if (sceneCatalog.getSceneRequiredBundle(sceneID) is { } bundle) _bundlesManager?.LoadFromCacheWithAllDependencies(bundle);
    }

    public void UnloadSceneResources(string sceneID)
    {
        if (sceneCatalog.getSceneRequiredBundle(sceneID) is { } bundle) _bundlesManager?.UnloadBundleWithAllDependencies(bundle);
        else Log.Info($"Nothing to unload in scene {sceneID}");
    }

    /// <summary>Another component changes the scenes from now on. Requests for other scenes are lost until <see cref="GoOn"/>.</summary>
    public void StandAside() => (sceneIsLoading, standsAside) = (true, true);

    /// <summary>Takes over again with the scene that is open now. If there is none, the menu opens.</summary>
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
                // Prepare the new scene while the old one fades out.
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

    /// <summary>Replaces the active scene with another one.</summary>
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
        EngineHelper.ColorLog("Loading Scene was loaded LoadSceneFromMemoryRoutine - Action");

        if (farewell > 0) yield return Wait.Seconds(farewell);
        if (!previous.IsLasting) yield return Wait.For(World.Scenes.Unload(previous));
        if (!isArrival) yield break;
        EngineHelper.ColorLog("Loading Scene was unloaded LoadSceneFromMemoryRoutine - Action");
        Tell(OnSceneUnloaded);
    }

    /// <summary>Called only after the arrival, because the next scene may need the same bundles.</summary>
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

    /// <summary>A listener that throws must not stop the change halfway.</summary>
    void Tell(Action? listeners)
    {
        try { listeners?.Invoke(); }
        catch (Exception error) { Log.Exception(error, this); }
    }
}
