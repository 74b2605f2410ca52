/*
 * Passes the bat's attack and pike flags to its animator, which is fetched on creation, so both
 * setters need that to have run.
 */
namespace Fenholt.Enemies;

public sealed class BatAnimationController : Component
{
    static readonly int s_attack = Animator.HashOf("Attack");
    static readonly int s_pike = Animator.HashOf("Pike");

    Animator _thisAnimator = null!;

    protected override void OnCreated() => _thisAnimator = Require<Animator>();

    public void Attack(bool value) => _thisAnimator.SetBool(s_attack, value);
    public void Pike(bool value) => _thisAnimator.SetBool(s_pike, value);
}
