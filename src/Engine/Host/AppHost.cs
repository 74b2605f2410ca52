namespace Fenholt.Engine;

/// <summary>
/// The running program as the game sees it. The game leaves requests here, such as to quit, and the main loop carries them out
/// after the frame, when everything is saved.
/// </summary>
public sealed class AppHost(string version, string dataFolder)
{
    /// <summary>The version as players read it, such as <c>v.0.1.0</c>.</summary>
    public string Version { get; } = version;

    /// <summary>The program's own folder on this device.</summary>
    public string DataFolder { get; } = dataFolder;

    /// <summary>Whether a player is there to answer a question.</summary>
    public bool HasPlayer { get; init; }

    public bool WantsToQuit { get; private set; }
    public bool WantsToRestart { get; private set; }

    public void Quit() => WantsToQuit = true;

    public void Restart() => WantsToQuit = WantsToRestart = true;

    /// <summary>The picture's size and whether it fills the screen.</summary>
    public Display Display { get; } = new();

    /// <summary>A web page to open in the browser after the frame.</summary>
    public string? WantedPage { get; private set; }

    /// <summary>A text to copy to the clipboard after the frame.</summary>
    public string? CopiedText { get; private set; }

    /// <summary>The file for a screenshot of the window at the end of this frame.</summary>
    public string? WantedPicture { get; private set; }

    /// <returns>False if this is not a web address. Other addresses could open files or start programs.</returns>
    public bool OpenPage(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https")) return false;
        WantedPage = page.AbsoluteUri;
        return true;
    }

    public void Copy(string text) => CopiedText = text;

    public void TakePicture(string file) => WantedPicture = file;

    /// <summary>Clears the requests after they were carried out.</summary>
    public void ForgetWishes() => WantedPage = CopiedText = WantedPicture = null;
}
