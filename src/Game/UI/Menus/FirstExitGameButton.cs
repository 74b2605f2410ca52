/*
 * Picks the panel for a click from a flag that is loaded at the first run and stored once the quiz
 * has been shown.
 */
namespace Fenholt.UI;

/// <summary>Opens a quiz at the first exit on this device, and the exit panel afterwards.</summary>
public sealed class FirstExitGameButton : UIButton
{
    const string Opened = "Opened";

    public required SceneObject _quizPanel;
    public required SceneObject _exitPanel;
    public bool _quizOpened;

    Preferences _preferences = null!;

    [Inject]
    void Construct(Preferences preferences) => _preferences = preferences;

    protected override void OnFirstRun()
    {
        // Only a stored 1 counts as opened; with any other number the next click shows the quiz.
        _quizOpened = _preferences.GetInt(Opened) == 1;
        Init();
    }

    public override void OnClick()
    {
        if (_quizOpened)
        {
            _exitPanel.SetActive(true);
            return;
        }
        _quizPanel.SetActive(true);
        _quizOpened = true;
        _preferences.SetInt(Opened, 1);
    }
}
