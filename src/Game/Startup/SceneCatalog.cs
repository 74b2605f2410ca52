namespace Fenholt.Startup;

/// <summary>The designer's list of the scenes that the loader can open.</summary>
public sealed class SceneCatalog
{
    public List<SceneCatalogEntry> scenes = [];

    /// <summary>What <see cref="LoadingUtility"/> means by its numbers.</summary>
    public List<string> numbered = [];

    /// <summary>Under which name the program knows the scene; the first entry counts.</summary>
    public string? getSceneMemoryPath(string sceneName) => Find(sceneName)?.scenePath;

    /// <summary>By which the content catalogue knows the scene.</summary>
    public string? findSceneByName(string sceneName) => Find(sceneName)?.sceneAddressReference;

    /// <summary>The addresses of all that are downloaded by themselves.</summary>
    public IReadOnlyList<string> getRemoteScenes() =>
        [.. scenes.Where(static entry => entry.type == SceneCatalogEntry.Type.Remote).Select(static entry => entry.sceneAddressReference!)];

    /// <summary>What has to be open before the scene.</summary>
    public SceneBundleConfig? getSceneRequiredBundle(string sceneName) => Find(sceneName)?.sceneMainBundle;

    SceneCatalogEntry? Find(string sceneName) => scenes.Find(entry => entry.sceneName == sceneName);
}

/// <param name="sceneName">What the game asks for.</param>
/// <param name="sceneMainBundle">None for a scene that the program has all for.</param>
/// <param name="sceneAddressReference">Its name in the content catalogue, which players read while it is downloaded.</param>
public sealed record SceneCatalogEntry(
    string sceneName,
    string scenePath,
    SceneBundleConfig? sceneMainBundle = null,
    SceneCatalogEntry.Type type = SceneCatalogEntry.Type.Local,
    string? sceneAddressReference = null)
{
    /// <summary>Whether it comes with the game's bundles or is downloaded by itself.</summary>
    public enum Type { Local, Remote }
}
