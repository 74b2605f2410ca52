/*
 * Shows and hides the loading screen as routines that the caller waits for. OnCreated makes the
 * texts transparent and gives the splash effect the same duration that Show and Hide wait for.
 * Show blocks clicks, plays the effect and then fades the text in; Hide goes the other way and
 * frees clicks last. Waiting uses real time, so a paused game does not stop it.
 */
namespace Fenholt.Startup;

/// <summary>The loading screen of <see cref="LoadingUtility"/>: the progress, and keys to learn while waiting.</summary>
public sealed class LoadScreenView : Component
{
    const int _TARGET_EFFECT = 0;
    /// <summary>
    /// Highest opacity of the tutorial panel.
    /// </summary>
    const float MostOfPanel = 0.4f;

    /// <summary>Catches all clicks while the screen is shown.</summary>
    public required Image _raycastBlocker;
    public required LoadScreenProgressView _progressView;
    public required LoadScreenMCView _mCView;
    public required Graphic _buttonsTutorial;
    public required Graphic _tutorialPanel;
    public required ScreenTransition _splashEffect;
    public float _duration = 0.2f;

    public void SetProgress(float progress) => _progressView.SetProgress(progress);
    public void ShowMC() => _mCView.SetAlpha(1);

    public IEnumerator<Wait> Show()
    {
        _raycastBlocker.Enabled = true;
        _splashEffect.FadeIn();
        yield return Wait.RealSeconds(_duration);
        // Comes after the effect's time, so with 0.2 seconds the whole of Show takes about 0.3.
        yield return Wait.For(StartRoutine(FadeTextAnimation(0, 1, _duration / 2)));
    }

    public IEnumerator<Wait> Hide()
    {
        yield return Wait.For(StartRoutine(FadeTextAnimation(1, 0, _duration / 2)));
        _splashEffect.FadeOut();
        _mCView.SetAlpha(0);
        yield return Wait.RealSeconds(_duration);
        _raycastBlocker.Enabled = false;
    }

    public IEnumerator<Wait> FadeTextAnimation(float startAlpha, float endAlpha, float duration)
    {
        // With a duration of 0.1 and frames of 0.025 seconds, the stage goes 0, 0.25, 0.5, 0.75.
        // It does not reach 1 here, so the end value is set after the loop.
        for (var stage = 0f; stage < 1; stage += World.Time.UnscaledDelta / duration)
        {
            _progressView.SetAlpha(float.Lerp(startAlpha, endAlpha, stage));
            yield return Wait.NextFrame;
        }
        _progressView.SetAlpha(endAlpha);
        // The keys and the panel do not fade; they switch once the text is done.
        SetAlpha(_buttonsTutorial, endAlpha);
        SetAlpha(_tutorialPanel, MathF.Min(endAlpha, MostOfPanel));
    }

    protected override void OnCreated()
    {
        // Not fully transparent, or clicks would pass through.
        _raycastBlocker.Color = Color.Black.WithAlpha(0.004f);
        _raycastBlocker.Enabled = false;
        var effect = _splashEffect.Entries[_TARGET_EFFECT];
        effect.FadeInTime = effect.FadeOutTime = _duration;
        // Init finds the label that SetAlpha colors, so it must come first.
        _progressView.Init();
        _progressView.SetAlpha(0);
        _mCView.Init();
        SetAlpha(_buttonsTutorial, 0);
        SetAlpha(_tutorialPanel, 0);
    }

    static void SetAlpha(Graphic graphic, float alpha) => graphic.Color = graphic.Color.WithAlpha(alpha);
}
