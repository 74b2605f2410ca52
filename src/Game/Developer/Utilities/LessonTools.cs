/*
 * Asks both tutorial managers to clear their preferences for the current tutorial. Inactive
 * managers are found too, and a missing one is skipped.
 */
namespace Fenholt.Developer;

public sealed class LessonTools : Component
{
    [ButtonMethod("Give this day's lessons at its next start, too")]
    public void GiveAgain()
    {
        Object.Scene!.Find<GameSceneTutorlalManager>(includeInactive: true)?.ClearPrefsCurrentTutorial();
        Object.Scene!.Find<MetaTutorialManager>(includeInactive: true)?.ClearCurrentTutorialPrefs();
    }
}
