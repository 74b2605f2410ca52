/*
 * Shows the mark and the fear animation on the first run only, then returns to the default state
 * within the same call.
 */
namespace Fenholt.Units;

/// <summary>The first monster of each level frightens the hero.</summary>
public sealed class PlayerSeeMonsterState : State
{
    public PlayerDefaultState defaultState = null!;
    public required ExclemationMarkAnimator markAnimator;
    public required PlayerAnimatorController anim;

    int _executeCounter;

    public override State? RunCurrentState()
    {
        // The counter is not reset here, so later visits pass straight through.
        if (_executeCounter++ == 0)
        {
            markAnimator.Appear();
            anim.Emotion_Fear();
        }
        return defaultState;
    }
}
