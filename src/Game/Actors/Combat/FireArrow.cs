/*
 * Adds ignition to the hit of a projectile, and makes the arrow stick when it reaches the ground.
 */
namespace Fenholt.Actors;

/// <summary>Sets its target on fire, or sticks in the ground.</summary>
public class FireArrow : Projectile
{
    public Template? burnObject;

    protected override void OnFirstRun() => RegisterOnHitProjectile(Stick);

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        // The base call ignores a burnable without a BaseEntity, so its hit effect and the
        // dismissal come from here.
        if (burnObject is null || !other.TryGet<IBurnable>(out var burnable)) return;
        burnable.Burn(burnObject);
        burnable.IsBurning = true;
        ShowHit();
        Object.Dismiss();
    }
}
