namespace Fenholt.Units;

/// <summary>What units that shoot ask of their animator.</summary>
public class RecruitRangedAnimationController : UnitAnimationController
{
    public string shoot = "Shoot";
    public string fall = "Fall";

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
    public T OverrideController<T>() where T : RecruitRangedAnimationController => (T)this;
}
