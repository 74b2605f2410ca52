namespace Fenholt.Developer;

/// <summary>Saves a screenshot as soon as it is created.</summary>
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
        Log.Info($"Screenshot saved: {file}");
    }

    /// <summary>The window writes the file at the end of the frame.</summary>
    public static void GetTextureFromCamera(AppHost host, string file) => host.TakePicture(file);
}
