namespace Fenholt.Enemies;

/// <summary>Sets the animator parameters that all shooting enemies share. The hurt pose lasts until it is switched off.</summary>
public abstract class EnemyRangedAnimationController : Component
{
    public string walk = "Walk";
    public string run = "Run";
    public string die = "Die";
    public string takeDamage = "TakeDamage";
    public string shoot = "Shoot";

    protected Animator anim { get; private set; } = null!;

    protected override void OnCreated() => anim = Require<Animator>();

    public void Walk(bool value) => anim.SetBool(walk, value);
    public void Run(bool value) => anim.SetBool(run, value);
    public void TakeDamage(bool value) => anim.SetBool(takeDamage, value);
    public void Shoot() => anim.SetTrigger(shoot);
    public void Die() => anim.SetTrigger(die);
    public void ResetAnimator() => anim.Rebind();
}
