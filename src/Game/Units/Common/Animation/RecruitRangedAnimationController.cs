/*
 * Adds shooting, falling, sitting and idle variations to the shared unit controller, which fetches
 * the animator. Shoot sets its parameters first and its trigger last, so the shot starts with the
 * new reload speed.
 */
namespace Fenholt.Units;

/// <summary>Controls the animator of units that shoot.</summary>
public class RecruitRangedAnimationController : UnitAnimationController, IIdleAnimations
{
    const int None = -1;

    public string shoot = "Shoot";
    public string fall = "Fall";

    /// <summary>The number of idle animations.</summary>
    protected virtual int IdleVariations => 2;

    /// <summary>
    /// Withdraws a shot the animator has not begun yet, whereas StopShoot sets a trigger of its
    /// own.
    /// </summary>
    public virtual void UnShoot() => anim.ResetTrigger(shoot);

    public virtual void Shoot(float speed)
    {
        // Clears a stop that was requested before this shot.
        anim.ResetTrigger("StopShoot");
        anim.SetFloat("ReloadSpeed", speed);
        anim.SetTrigger(shoot);
    }

    public virtual void Fall() => anim.SetTrigger(fall);

    public void StopShoot() => anim.SetTrigger("StopShoot");
    public void Sit() => anim.SetTrigger("Sit");

    public void PlayIdleVariation(int number) => anim.SetInt("IdleNumber", number);
    /// <summary>
    /// A subclass with more idle clips only has to override the count.
    /// </summary>
    public void PlayRandomIdleAnimation() => PlayIdleVariation(World.Random.Range(0, IdleVariations));
    public void StopIdleAnimation() => PlayIdleVariation(None);

    /// <summary>
    /// Throws an InvalidCastException if the controller is not a T.
    /// </summary>
    public T OverrideController<T>() where T : RecruitRangedAnimationController => (T)this;
}
