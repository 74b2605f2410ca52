namespace Fenholt.UI;

/// <summary>Fades a menu's screen out and in, also while the game is paused.</summary>
public sealed class StartFadeView : Component
{
    const int _TARGET_EFFECT = 0;

    ScreenTransition _thisEffect = null!;

    public void Init() => _thisEffect = Require<ScreenTransition>();
    public void Play() => _thisEffect.Play();
    public void FadeIn(float delay) => StartRoutine(After(delay, _thisEffect.FadeIn));
    public void FadeOut(float delay) => StartRoutine(After(delay, _thisEffect.FadeOut));

    /// <summary>Runs the action once everything is covered.</summary>
    public void FadeWithAction(Action action)
    {
        FadeIn(delay: 0);
        StartRoutine(After(_thisEffect.Entries[_TARGET_EFFECT].FadeInTime, action));
    }

    static IEnumerator<Wait> After(float seconds, Action action)
    {
        yield return Wait.RealSeconds(seconds);
        action();
    }
}
