/*
 * Adds the zombie's own parameters to the melee animations, using hashes computed once for all
 * zombies.
 */
namespace Fenholt.Enemies;

public class ZombieAnimatorControllerNew : EnemyMeleeAnimationController
{
    static readonly int s_handsUp = Animator.HashOf("HandsUp");
    static readonly int s_jump = Animator.HashOf("Jump");
    static readonly int s_dieFly = Animator.HashOf("DieFly");

    public void HandsUp(bool value) => Animator.SetBool(s_handsUp, value);
    public void Jump() => Animator.SetTrigger(s_jump);
    /// <summary>
    /// Clears a jump trigger that is still pending, so the jump cannot start late.
    /// </summary>
    public void UnJump() => Animator.ResetTrigger(s_jump);
    public void DieFly() => Animator.SetTrigger(s_dieFly);
    public void DieIn(float sec) => Delay(sec, Die);
}
