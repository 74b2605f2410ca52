namespace Fenholt.Developer;

/// <summary>Writes what the player sees into a picture, as soon as it is there.</summary>
public sealed class CaptureView : Component
{
    const string FileName = "CapturedTexture.png";

    AppHost _host = null!;

    [Inject]
    void Construct(AppHost host) => _host = host;

    protected override void OnFirstRun()
    {
        var file = Path.Combine(_host.DataFolder, FileName);
        GetTextureFromCamera(_host, file);
        Log.Info($"The view is now a picture: {file}");
    }

    /// <summary>Only the window can see: it writes the file with the end of the frame.</summary>
    public static void GetTextureFromCamera(AppHost host, string file) => host.TakePicture(file);
}
