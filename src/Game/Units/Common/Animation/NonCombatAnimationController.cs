namespace Fenholt.Units;

/// <summary>What units that never fight ask of their animator.</summary>
public abstract class NonCombatAnimationController : Component
{
    public string walk = "Walk";
    public string run = "Run";
    public string die = "Die";
    public string takeDamage = "TakeDamage";
    public string sit = "Sit";

    protected Animator anim { get; private set; } = null!;
    protected UnitObject? recruit { get; private set; }

    /// <summary>How many clips play: two while they are mixed.</summary>
    public int GetAnimationLength => anim.PlayingClips();

    protected override void OnCreated() => (anim, recruit) = (Require<Animator>(), Object.GetAbove<UnitObject>());

    public virtual void Walk(bool value) => anim.SetBool(walk, value);
    public virtual void Run(bool value) => anim.SetBool(run, value);
    public virtual void Die() => anim.SetTrigger(die);
    public virtual void TakeDamage() => anim.SetTrigger(takeDamage);
    public virtual void Sit() => anim.SetTrigger(sit);

    public bool GetBool(string name) => anim.GetBool(name);
    public T OverrideController<T>() where T : NonCombatAnimationController => (T)this;
}
