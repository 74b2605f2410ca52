namespace Fenholt.Startup;

/// <summary>Moves the program between its scenes.</summary>
public sealed class SceneLoaderService : Component
{
    /// <summary>What was asked for last, also while another scene is still on its way.</summary>
    public string sceneToLoad { get; private set; } = "";

    public void LoadScene(string sceneID, bool withtransition, bool withDelay, float seconds)
    {
        sceneToLoad = sceneID;
        World.Scenes.Load(sceneID);
    }
}
