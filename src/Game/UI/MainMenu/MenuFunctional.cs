/*
 * Crossfades two pictures, one always fading in as the other fades out. On enabling, the menu's
 * picture appears first, after a delay.
 */
namespace Fenholt.UI;

/// <summary>Switches between the pictures of the menu and of its options.</summary>
public sealed class MenuFunctional : Component
{
    const float SecondsToSplash = 1;

    public required ScreenTransition splash;
    public required ScreenTransition optionsplash;

    public void Options()
    {
        optionsplash.FadeIn();
        splash.FadeOut();
    }

    public void MainMenu()
    {
        splash.FadeIn();
        optionsplash.FadeOut();
    }

    protected override void OnEnabled() => StartRoutine(ShowSplash());

    IEnumerator<Wait> ShowSplash()
    {
        // Real seconds also pass while the game's time stands still.
        yield return Wait.RealSeconds(SecondsToSplash);
        splash.Object.SetActive(true);
        splash.FadeIn();
    }
}
