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

    /// <summary>Somebody sits before the screen and can answer.</summary>
    public bool HasPlayer { get; init; }

    public bool WantsToQuit { get; private set; }
    public bool WantsToRestart { get; private set; }

    public void Quit() => WantsToQuit = true;

    public void Restart() => WantsToQuit = WantsToRestart = true;

    /// <summary>The picture's size and whether it fills the screen.</summary>
    public Display Display { get; } = new();

    /// <summary>A page that the player asked for, to be shown in the browser after the frame.</summary>
    public string? WantedPage { get; private set; }

    /// <summary>A text for other programs, to be put on the clipboard after the frame.</summary>
    public string? CopiedText { get; private set; }

    /// <summary>The file into which the window writes what it shows at the end of this frame.</summary>
    public string? WantedPicture { get; private set; }

    /// <returns>False for what is no address of a page: a browser would run or open anything.</returns>
    public bool OpenPage(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https")) return false;
        WantedPage = page.AbsoluteUri;
        return true;
    }

    public void Copy(string text) => CopiedText = text;

    public void TakePicture(string file) => WantedPicture = file;

    /// <summary>The wishes are carried out.</summary>
    public void ForgetWishes() => WantedPage = CopiedText = WantedPicture = null;
}
