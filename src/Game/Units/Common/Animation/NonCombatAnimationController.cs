namespace Fenholt.Units;

/// <summary>Controls the animator of units that never fight.</summary>
public abstract class NonCombatAnimationController : UnitAnimationController
{
    public string sit = "Sit";

    public virtual void Sit() => anim.SetTrigger(sit);

    public T OverrideController<T>() where T : NonCombatAnimationController => (T)this;
}
