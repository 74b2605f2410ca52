namespace Fenholt.Startup;

/// <summary>The scenes that the loader can open.</summary>
public sealed class SceneCatalog
{
    public List<SceneCatalogEntry> scenes = [];

    /// <summary>The scene names behind the numbers of <see cref="LoadingUtility"/>.</summary>
    public List<string> numbered = [];

    /// <summary>The name under which the program knows the scene. If there are several entries, the first one counts.</summary>
    public string? getSceneMemoryPath(string sceneName) => Find(sceneName)?.scenePath;

    /// <summary>The scene's address in the content catalogue.</summary>
    public string? findSceneByName(string sceneName) => Find(sceneName)?.sceneAddressReference;

    /// <summary>The addresses of all scenes that are downloaded separately.</summary>
    public IReadOnlyList<string> getRemoteScenes() =>
        [.. scenes.Where(static entry => entry.type == SceneCatalogEntry.Type.Remote).Select(static entry => entry.sceneAddressReference!)];

    /// <summary>The bundle that must be open before the scene is loaded.</summary>
    public SceneBundleConfig? getSceneRequiredBundle(string sceneName) => Find(sceneName)?.sceneMainBundle;

    SceneCatalogEntry? Find(string sceneName) => scenes.Find(entry => entry.sceneName == sceneName);
}

/// <param name="sceneName">The name that game code uses.</param>
/// <param name="sceneMainBundle">Null if the scene needs no bundle.</param>
/// <param name="sceneAddressReference">The name in the content catalogue. Players read it during the download.</param>
public sealed record SceneCatalogEntry(
    string sceneName,
    string scenePath,
    SceneBundleConfig? sceneMainBundle = null,
    SceneCatalogEntry.Type type = SceneCatalogEntry.Type.Local,
    string? sceneAddressReference = null)
{
    /// <summary>Local scenes come with the game's bundles, remote ones are downloaded separately.</summary>
    public enum Type { Local, Remote }
}
