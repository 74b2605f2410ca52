/*
 * Disables the start button and its own before the fade, so that no further click can start a game
 * while the screen darkens, and quits when the fade is over.
 */
namespace Fenholt.UI;

/// <summary>Fades out the screen before the program ends.</summary>
public sealed class CloseGame : Component
{
    public required Button startButton;
    public required StartFadeView fadeView;

    AppHost _host = null!;
    Button _thisButton = null!;

    [Inject]
    void Construct(AppHost host) => _host = host;

    public void ExitGame()
    {
        _thisButton.Interactable = startButton.Interactable = false;
        fadeView.FadeWithAction(_host.Quit);
    }

    protected override void OnCreated() => _thisButton = Require<Button>();
}
