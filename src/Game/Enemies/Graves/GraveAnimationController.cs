/*
 * Drives the grave's animator. Idle and emission share one bool, so each cancels the other, while
 * destruction is a separate trigger.
 */
namespace Fenholt.Enemies;

public sealed class GraveAnimationController : Component
{
    /// <summary>
    /// Hashed once, to spare a lookup by name per call.
    /// </summary>
    static readonly int s_emission = Animator.HashOf("emission");
    static readonly int s_destruction = Animator.HashOf("destruction");

    public required Animator animator;

    public void StartIdle() => animator.SetBool(s_emission, false);
    public void StartEmission() => animator.SetBool(s_emission, true);
    public void StartDestruction() => animator.SetTrigger(s_destruction);
}
