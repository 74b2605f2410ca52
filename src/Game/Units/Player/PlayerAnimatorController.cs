/*
 * Turns calls from the hero's other code into animator parameters: bools for lasting states,
 * triggers for single actions. HoldingTorch reads back the bool that WithTorch writes, so the
 * animator itself stores that state and Torch relies on it. OnCreated has to fetch the animator
 * before any other member is used, as none of them checks for null.
 */
namespace Fenholt.Units;

/// <summary>Controls the animator of the hero.</summary>
public sealed class PlayerAnimatorController : Component
{
    static readonly int s_walking = Animator.HashOf("IsWalking");
    static readonly int s_sprinting = Animator.HashOf("IsSprinting");

    Animator _animator = null!;

    public bool HoldingTorch => _animator.GetBool("WithTorch");

    protected override void OnCreated() => _animator = Require<Animator>();

    public void Walking(bool value) => _animator.SetBool(s_walking, value);
    public void Sprinting(bool value) => _animator.SetBool(s_sprinting, value);
    public void WithTorch(bool value) => _animator.SetBool("WithTorch", value);

    public void Attack()
    {
        // Clears both attack triggers, so that one left from an earlier swing cannot fire as well
        // as the new one.
        UnAttack();
        _animator.SetTrigger(World.Random.Range(1, 3) == 1 ? "Attack1" : "Attack2");
    }

    public void UnAttack()
    {
        _animator.ResetTrigger("Attack1");
        _animator.ResetTrigger("Attack2");
    }

    public void Recruit() => _animator.SetTrigger("Recruit");
    public void Order() => _animator.SetTrigger("Order");
    public void HandUp() => _animator.SetTrigger("HandUp");
    public void Untrigger(string name) => _animator.ResetTrigger(name);
    public void ThrowGrenade() => _animator.SetTrigger("ThrowGrenade");
    public void Emotion_Fear() => _animator.SetTrigger("Fear");
    public void KillVampire() => _animator.SetTrigger("KillVampire");
}
