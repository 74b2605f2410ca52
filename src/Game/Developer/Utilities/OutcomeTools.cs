/*
 * Tells the scene's level progress handler to declare a win or a loss. Both buttons need that
 * handler in the scene.
 */
namespace Fenholt.Developer;

/// <summary>Ends a running day at once.</summary>
public sealed class OutcomeTools : Component
{
    [ButtonMethod("Win the day")]
    public void Win() => Object.Scene!.Find<LevelProgressStateHandler>()!.invokeWin();

    [ButtonMethod("Lose the day")]
    public void Lose() => Object.Scene!.Find<LevelProgressStateHandler>()!.invokeLoose();
}
