namespace Fenholt.Units;

/// <summary>What all units ask of their animator, whether they fight from afar or not at all.</summary>
public abstract class UnitAnimationController : Component
{
    public string walk = "Walk";
    public string run = "Run";
    public string die = "Die";
    public string takeDamage = "TakeDamage";

    protected Animator anim { get; private set; } = null!;
    protected UnitObject? recruit { get; private set; }

    /// <summary>How many clips play: two while they are mixed.</summary>
    public int GetAnimationLength => anim.PlayingClips();

    protected override void OnCreated() => (anim, recruit) = (Require<Animator>(), Object.GetAbove<UnitObject>());

    public virtual void Walk(bool value) => anim.SetBool(walk, value);
    public virtual void Run(bool value) => anim.SetBool(run, value);
    public virtual void Die() => anim.SetTrigger(die);
    public virtual void TakeDamage() => anim.SetTrigger(takeDamage);
    public bool GetBool(string name) => anim.GetBool(name);
}
