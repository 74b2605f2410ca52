namespace Fenholt.Units;

/// <summary>What units that fight hand to hand ask of their animator.</summary>
public class MeleeAnimationController : Component
{
    protected Animator anim { get; private set; } = null!;

    public bool attackEnded { get; private set; }
    public bool AttackEnded => attackEnded;

    protected override void OnCreated() => anim = Require<Animator>();

    public virtual void SetAttackEnded(bool value) => attackEnded = value;
    public virtual void Walk(bool value) => anim.SetBool("Walk", value);
    public virtual void Run(bool value) => anim.SetBool("Run", value);

    public virtual void Attack()
    {
        attackEnded = false;
        anim.SetTrigger("Attack");
    }

    public virtual void UnAttack()
    {
        attackEnded = true;
        anim.ResetTrigger("Attack");
    }

    public virtual void KillVampire() => anim.SetTrigger("KillVampire");
    public virtual void UnKillVampire() => anim.ResetTrigger("KillVampire");
    public virtual void Die() => anim.SetTrigger("Die");
    public virtual void Sit() => anim.SetTrigger("Sit");
}
