namespace Fenholt.Units;

/// <summary>What units that fight hand to hand ask of their animator.</summary>
public abstract class MeleeAnimationController : Component, IIdleAnimations
{
    const float MostAttackOffset = 0.15f;
    const int IdleVariations = 2;

    /// <summary>Gives the rhythm of the blows.</summary>
    public Attack? weapon;

    protected Animator anim { get; private set; } = null!;

    public bool AttackEnded { get; private set; }

    protected override void OnCreated() => anim = Require<Animator>();

    public virtual void SetAttackEnded(bool value) => AttackEnded = value;
    public virtual void Walk(bool value) => anim.SetBool("Walk", value);
    public virtual void Run(bool value) => anim.SetBool("Run", value);

    public virtual void Attack()
    {
        AttackEnded = false;
        KeepRhythm();
        anim.SetTrigger("Attack");
    }

    /// <summary>Blow after blow. Not all of a group strike in the same moment.</summary>
    public virtual void LoopAttack(bool value)
    {
        KeepRhythm();
        anim.SetFloat("AttackOffset", World.Random.Range(0, MostAttackOffset));
        anim.SetBool("LoopAttack", value);
    }

    public virtual void UnAttack()
    {
        AttackEnded = true;
        anim.ResetTrigger("Attack");
    }

    public virtual void KillVampire() => anim.SetTrigger("KillVampire");
    public virtual void UnKillVampire() => anim.ResetTrigger("KillVampire");
    public virtual void Die() => anim.SetTrigger("Die");
    public virtual void Sit() => anim.SetTrigger("Sit");

    public void PlayRandomIdleAnimation() => anim.SetInt("IdleNumber", World.Random.Range(0, IdleVariations));
    public void StopIdleAnimation() => anim.SetInt("IdleNumber", -1);

    void KeepRhythm()
    {
        if (weapon is not null) anim.SetFloat("AttackSpeed", weapon.AttackInterval);
    }
}
