namespace Fenholt.Engine;

/// <summary>
/// The running program as the game sees it. Ending and starting anew are wishes: the main loop
/// carries them out after the frame, once everybody has saved.
/// </summary>
public sealed class AppHost(string version, string dataFolder)
{
    /// <summary>The text that players read, such as <c>v.0.1.0</c>.</summary>
    public string Version { get; } = version;

    /// <summary>The program's own folder on this device.</summary>
    public string DataFolder { get; } = dataFolder;

    public bool WantsToQuit { get; private set; }
    public bool WantsToRestart { get; private set; }

    public void Quit() => WantsToQuit = true;

    public void Restart() => WantsToQuit = WantsToRestart = true;
}
