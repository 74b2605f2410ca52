namespace Fenholt.Startup;

/// <summary>The designer's list of the scenes that the loader can open.</summary>
public sealed class SceneCatalog
{
    public List<SceneCatalogEntry> scenes = [];

    /// <summary>What <see cref="LoadingUtility"/> means by its numbers.</summary>
    public List<string> numbered = [];

    /// <summary>Under which name the program knows the scene; the first entry counts.</summary>
    public string? getSceneMemoryPath(string sceneName) => scenes.Find(entry => entry.sceneName == sceneName)?.scenePath;
}

/// <param name="sceneName">What the game asks for.</param>
public sealed record SceneCatalogEntry(string sceneName, string scenePath);
