namespace Fenholt.Startup;

/// <summary>The designer's list of the scenes that the loader can open.</summary>
public sealed class SceneCatalog
{
    public List<SceneCatalogEntry> scenes = [];

    /// <summary>What <see cref="LoadingUtility"/> means by its numbers.</summary>
    public List<string> numbered = [];

    /// <summary>Under which name the program knows the scene; the first entry counts.</summary>
    public string? getSceneMemoryPath(string sceneName) => Find(sceneName)?.scenePath;

    /// <summary>What has to be open before the scene.</summary>
    public SceneBundleConfig? getSceneRequiredBundle(string sceneName) => Find(sceneName)?.sceneMainBundle;

    SceneCatalogEntry? Find(string sceneName) => scenes.Find(entry => entry.sceneName == sceneName);
}

/// <param name="sceneName">What the game asks for.</param>
/// <param name="sceneMainBundle">None for a scene that the program has all for.</param>
public sealed record SceneCatalogEntry(string sceneName, string scenePath, SceneBundleConfig? sceneMainBundle = null);
