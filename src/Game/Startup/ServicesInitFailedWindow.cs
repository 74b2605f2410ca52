namespace Fenholt.Startup;

/// <summary>Shown when the game cannot start. The only way on is to restart the program.</summary>
public sealed class ServicesInitFailedWindow : Component
{
    public required Button RestartGameBut;
    public required Label infoText;

    AppHost _host = null!;

    [Inject]
    public void Construct(AppHost host) => _host = host;

    /// <summary>Names the file that keeps the game from starting.</summary>
    public void Blame(string path) => infoText.Phrase = Phrase.Of("start.failed.file", ("path", LocalCloud.AtHome(path)));

    public void Open()
    {
        RestartGameBut.onClick.AddListener(_host.Restart);
        Object.Active = true;
    }
}
