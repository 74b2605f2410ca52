namespace Fenholt.Units;

/// <summary>Controls the animator of units that shoot or do not fight.</summary>
public abstract class UnitAnimationController : Component
{
    public string walk = "Walk";
    public string run = "Run";
    public string die = "Die";
    public string takeDamage = "TakeDamage";

    protected Animator anim { get; private set; } = null!;
    protected UnitObject? recruit { get; private set; }

    /// <summary>The number of clips that play: two while they are blended.</summary>
    public int GetAnimationLength => anim.PlayingClips();

    protected override void OnCreated() => (anim, recruit) = (Require<Animator>(), Object.GetAbove<UnitObject>());

    public virtual void Walk(bool value) => anim.SetBool(walk, value);
    public virtual void Run(bool value) => anim.SetBool(run, value);
    public virtual void Die() => anim.SetTrigger(die);
    public virtual void TakeDamage() => anim.SetTrigger(takeDamage);
    public bool GetBool(string name) => anim.GetBool(name);
}
