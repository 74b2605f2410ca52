/*
 * Turns calls such as Walk or Attack into animator parameters. OnCreated fetches the Animator and
 * hashes the names, so the methods work only after it, and a subclass that overrides it must call
 * the base version before using Animator.
 */
namespace Fenholt.Enemies;

/// <summary>Sets the animator parameters that all melee enemies share.</summary>
public abstract class EnemyMeleeAnimationController : Component
{
    public string walk = "Walk";
    public string run = "Run";
    public string die = "Die";
    public string die_v2 = "Die_V2";
    public string takeDamage = "TakeDamage";
    public string attack = "Attack";

    int _walkProperty;
    int _runProperty;
    int _dieProperty;
    int _dieProperty_V2;
    int _takeDamageProperty;
    int _attackProperty;

    protected Animator Animator { get; private set; } = null!;

    protected override void OnCreated()
    {
        Animator = Require<Animator>();
        // Hashed once, so a name changed later has no effect on the methods below.
        _walkProperty = Animator.HashOf(walk);
        _runProperty = Animator.HashOf(run);
        _dieProperty = Animator.HashOf(die);
        _dieProperty_V2 = Animator.HashOf(die_v2);
        _takeDamageProperty = Animator.HashOf(takeDamage);
        _attackProperty = Animator.HashOf(attack);
    }

    /// <summary>
    /// Walk and Run keep their value until it is set again, while the other actions are triggers.
    /// </summary>
    public virtual void Walk(bool value) => Animator.SetBool(_walkProperty, value);
    public virtual void Run(bool value) => Animator.SetBool(_runProperty, value);
    public virtual void Attack() => Animator.SetTrigger(_attackProperty);
    public virtual void Die() => Animator.SetTrigger(_dieProperty);
    public virtual void Die_V2() => Animator.SetTrigger(_dieProperty_V2);
    public virtual void TakeDamage() => Animator.SetTrigger(_takeDamageProperty);

    public bool GetBool(string propertyName) => Animator.GetBool(propertyName);
    public void ResetAnimator() => Animator.Rebind();
    /// <summary>
    /// A plain cast, which throws InvalidCastException if this controller is not a T.
    /// </summary>
    public T OverrideController<T>() where T : EnemyMeleeAnimationController => (T)this;
}
