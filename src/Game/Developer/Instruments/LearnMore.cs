/*
 * Raises the experience through the level view, which may be inactive.
 */
namespace Fenholt.Developer;

public sealed class LearnMore : Component
{
    [ButtonMethod("Learn 10 experience")]
    public void Learn() => World.Scenes.Find<UserLevelView>(includeInactive: true)?.IncreaseXP();
}
