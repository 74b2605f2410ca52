/*
 * Initialises the buttons and the fade view of a menu, connects the buttons with each other, and
 * fades the view out on Play. Init has to come first, since it makes the connections that later
 * clicks rely on.
 */
namespace Fenholt.Practice;

/// <summary>The older main menu. It connects the buttons that disable each other.</summary>
public sealed class MainMenuView : Component
{
    public required StartGameButton _startButton;
    public required ExitGameButton _exitButton, _quizExitButton, _quizFeedbackExitButton;
    public required SkipTutorialButton _skipTutorialButton;
    public required PlayTutorialButton _playTutorialButton;
    public required StartFadeView _fadeView;
    public float _delayBeforeFadeOut = 0.5f;

    ExitGameButton[] Exits => [_exitButton, _quizExitButton, _quizFeedbackExitButton];

    public void Init()
    {
        foreach (UIButton button in (UIButton[])[_startButton, .. Exits, _skipTutorialButton, _playTutorialButton]) button.Init();
        _fadeView.Init();
        // The start button and the exits lock each other out, so that quitting and starting cannot
        // both be under way.
        _startButton.ConnectDependentButtons([_exitButton]);
        foreach (var exit in Exits) exit.ConnectDependentButtons([_startButton]);
        // Both answers start the game through this button and so share its locking and loading.
        _playTutorialButton.ConnectStartGameButton(_startButton);
        _skipTutorialButton.ConnectStartGameButton(_startButton);
    }

    public void Play()
    {
        _fadeView.Play();
        _fadeView.FadeOut(_delayBeforeFadeOut);
    }

    public void Destruct()
    {
        _startButton.Destruct();
        foreach (var exit in Exits) exit.Destruct();
    }
}
