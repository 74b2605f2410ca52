/*
 * Disables itself and its connected buttons on a click, asks for the feedback form if set to, and
 * runs the quit routine as a loading operation that is done once _isQuited is set.
 */
namespace Fenholt.Practice;

/// <summary>Quits the program behind the loading screen.</summary>
public sealed class ExitGameButton : UIButton
{
    /// <summary>Whether to open the feedback form first.</summary>
    public bool opensFeedback;

    UIButton[] _dependentButtons = [];
    AppHost _host = null!;
    bool _isQuited;

    [Inject]
    void Construct(AppHost host) => _host = host;

    /// <summary>
    /// Until this is called the array is empty, and a click disables just this button.
    /// </summary>
    public void ConnectDependentButtons(UIButton[] buttons) => _dependentButtons = buttons;

    public override void OnClick()
    {
        Disable();
        _dependentButtons.DisableButtons();
        if (opensFeedback) FeedbackFormOpener.OpenFeedbackForm(_host);
        LoadingUtility.StartLoading(World, new LoadProgressOperation(() => _isQuited, Quit()));
    }

    IEnumerator<Wait> Quit()
    {
        _host.Quit();
        _isQuited = true;
        yield break;
    }
}
