namespace Fenholt.Startup;

/// <summary>The end of a start that cannot go on; it stays until the program is started anew.</summary>
public sealed class ServicesInitFailedWindow : Component
{
    public required Button RestartGameBut;

    AppHost _host = null!;

    [Inject]
    public void Construct(AppHost host) => _host = host;

    public void Open()
    {
        RestartGameBut.onClick.AddListener(_host.Restart);
        Object.Active = true;
    }
}
