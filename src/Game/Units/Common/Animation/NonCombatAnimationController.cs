namespace Fenholt.Units;

/// <summary>What units that never fight ask of their animator.</summary>
public abstract class NonCombatAnimationController : UnitAnimationController
{
    public string sit = "Sit";

    public virtual void Sit() => anim.SetTrigger(sit);

    public T OverrideController<T>() where T : NonCombatAnimationController => (T)this;
}
