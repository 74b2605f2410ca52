namespace Fenholt.Units;

/// <summary>What units that shoot ask of their animator.</summary>
public class RecruitRangedAnimationController : Component
{
    public string walk = "Walk";
    public string run = "Run";
    public string die = "Die";
    public string takeDamage = "TakeDamage";
    public string shoot = "Shoot";
    public string fall = "Fall";

    protected Animator anim { get; private set; } = null!;
    protected UnitObject? recruit { get; private set; }

    /// <summary>How many clips play: two while they are mixed.</summary>
    public int GetAnimationLength => anim.PlayingClips();

    protected override void OnCreated() => (anim, recruit) = (Require<Animator>(), Object.GetAbove<UnitObject>());

    public virtual void Walk(bool value) => anim.SetBool(walk, value);
    public virtual void Run(bool value) => anim.SetBool(run, value);
    public virtual void Die() => anim.SetTrigger(die);
    public virtual void TakeDamage() => anim.SetTrigger(takeDamage);
    public virtual void UnShoot() => anim.ResetTrigger(shoot);

    public virtual void Shoot(float speed)
    {
        // A stop that came while nobody shot must not end this one.
        anim.ResetTrigger("StopShoot");
        anim.SetFloat("ReloadSpeed", speed);
        anim.SetTrigger(shoot);
    }

    public virtual void Fall() => anim.SetTrigger(fall);

    public void StopShoot() => anim.SetTrigger("StopShoot");
    public bool GetBool(string name) => anim.GetBool(name);
    public T OverrideController<T>() where T : RecruitRangedAnimationController => (T)this;
}
