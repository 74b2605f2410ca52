namespace Fenholt.UI;

/// <summary>The final screen of the story. It darkens the game and thanks the player.</summary>
public sealed class GameOverView : Component
{
    const int FirstEffect = 0;

    public required ScreenTransition _outlineEffect;
    public required Image _fadeImage;
    public required GameOverCenterFormView _centerForm;

    /// <summary>Says that the night starts again, unless it is already won.</summary>
    public required Label _farewell;
    public required GameOverToMenuButton _menuButton;
    public required GameOverReplayButton _replayButton;

    /// <summary>Seconds, at 60 frames per second.</summary>
    public float _showDuration = 1;
    public Curve _showFadeCurve = Curve.Line(0, 1);
    public float _startFadeAlpha, _endFadeAlpha = 0.8f;

    /// <summary>Real seconds, so that a key still held from the fight does not press a button.</summary>
    public float _delayForButtons = 1;
    public Curve _showCenterCurve = Curve.Line(0, 1);
    public float _startCenterSize = 0.6f, _endCenterSize = 1;
    public float _startCenterAlpha = 0.1f, _endCenterAlpha = 1;

    UIButton[] Buttons => [_menuButton, _replayButton];

    /// <param name="victory">If not null, the night is already won, and this is the only way to continue.</param>
    public void Init(Action? victory)
    {
        foreach (var button in Buttons) button.Init();
        Buttons.DisableButtons();
        _replayButton.Victory = victory;
        _menuButton._dependentButtons = [_replayButton];
        _replayButton._dependentButtons = [_menuButton];
        if (victory is null) return;
        _menuButton.Object.SetActive(false);
        var place = _replayButton.Require<UIRect>();
        place.AnchoredPosition = place.AnchoredPosition with { X = 0 };
        _replayButton.Object.GetBelow<Label>()!.Phrase = Phrase.Of("pause.continue");
        _farewell.Phrase = Phrase.Of("end.farewell");
    }

    public void Show()
    {
        StartRoutine(
            FrameByFrame(
                _showDuration,
                _showFadeCurve,
                share => _fadeImage.Color = _fadeImage.Color.WithAlpha(float.Lerp(_startFadeAlpha, _endFadeAlpha, share))));
        var outline = _outlineEffect.Entries[FirstEffect];
        (outline.FadeInCurve, outline.FadeInTime) = (_showFadeCurve, _showDuration);
        _outlineEffect.FadeIn();
        StartRoutine(FrameByFrame(_showDuration, _showCenterCurve, share =>
        {
            _centerForm.SetSize(float.Lerp(_startCenterSize, _endCenterSize, share));
            _centerForm.SetAlpha(float.Lerp(_startCenterAlpha, _endCenterAlpha, share));
        }));
        StartRoutine(WakeButtons());
    }

    IEnumerator<Wait> WakeButtons()
    {
        yield return Wait.RealSeconds(_delayForButtons);
        Buttons.EnableButtons();
        _replayButton._thisButton.Select();
    }

    static IEnumerator<Wait> FrameByFrame(float duration, Curve curve, Action<float> show)
    {
        const int Fps = 60;
        for (var progress = 0f; progress < 1; progress += 1 / (duration * Fps))
        {
            show(curve.At(progress));
            yield return Wait.NextFrame;
        }
        show(1);
    }
}
