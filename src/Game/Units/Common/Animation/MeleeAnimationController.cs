/*
 * Turns a unit's actions into animator parameters: bools for lasting states, triggers for single
 * actions and a number for the idle clip. The animator is fetched in OnCreated, so no action may
 * be called earlier. AttackEnded is a separate flag that the animator does not change by itself.
 */
namespace Fenholt.Units;

/// <summary>Controls the animator of units that fight hand to hand.</summary>
public abstract class MeleeAnimationController : Component, IIdleAnimations
{
    const float MostAttackOffset = 0.15f;
    const int IdleVariations = 2;

    /// <summary>Sets the speed of the attack animation.</summary>
    public Attack? weapon;

    protected Animator anim { get; private set; } = null!;

    /// <summary>
    /// Attack clears it; UnAttack and SetAttackEnded can set it.
    /// </summary>
    public bool AttackEnded { get; private set; }

    protected override void OnCreated() => anim = Require<Animator>();

    public virtual void SetAttackEnded(bool value) => AttackEnded = value;
    public virtual void Walk(bool value) => anim.SetBool("Walk", value);
    public virtual void Run(bool value) => anim.SetBool("Run", value);

    public virtual void Attack()
    {
        AttackEnded = false;
        // Set before the trigger, so that the attack begins with the current weapon's value.
        KeepRhythm();
        anim.SetTrigger("Attack");
    }

    /// <summary>Repeats the attack. The random offset keeps a group from striking in the same moment.</summary>
    public virtual void LoopAttack(bool value)
    {
        KeepRhythm();
        anim.SetFloat("AttackOffset", World.Random.Range(0, MostAttackOffset));
        anim.SetBool("LoopAttack", value);
    }

    public virtual void UnAttack()
    {
        AttackEnded = true;
        // A trigger the animator has not used yet would otherwise still start an attack.
        anim.ResetTrigger("Attack");
    }

    public virtual void KillVampire() => anim.SetTrigger("KillVampire");
    public virtual void UnKillVampire() => anim.ResetTrigger("KillVampire");
    public virtual void Die() => anim.SetTrigger("Die");
    public virtual void Sit() => anim.SetTrigger("Sit");

    /// <summary>
    /// Draws 0 or 1; StopIdleAnimation writes -1, which the draw cannot give.
    /// </summary>
    public void PlayRandomIdleAnimation() => anim.SetInt("IdleNumber", World.Random.Range(0, IdleVariations));
    public void StopIdleAnimation() => anim.SetInt("IdleNumber", -1);

    void KeepRhythm()
    {
        // Without a weapon the parameter keeps its last value.
        if (weapon is not null) anim.SetFloat("AttackSpeed", weapon.AttackInterval);
    }
}
