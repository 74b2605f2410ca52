/*
 * Ignites a fire on itself and forwards the damage of each tick through DamageDealedEvent,
 * dropping the damage type.
 */
namespace Fenholt.Actors;

/// <summary>Lets fire damage a prop.</summary>
public class BurnableDamageSource : DamageSource, IBurnable
{
    public override SceneEvent<float> DamageDealedEvent { get; } = [];

    public virtual ParticleSystem? FireParticles { get; set; }
    public Vector3 burnOffset;

    public virtual bool IsBurning { get; set; }

    public virtual void Burn(Template burnObject)
    {
        // Without flames nothing is created, and this method leaves IsBurning as it was.
        if (FireParticles is null) return;
        if (Actors.Burn.Ignite(this, burnObject, FireParticles, burnOffset) is { } fire)
        {
            fire.onTimePassed += () => IsBurning = false;
            fire.onDamageTime += DealDamage;
        }
        IsBurning = true;
    }

    public virtual void DealDamage(float dmg, DamageType dmgtype) => DamageDealedEvent.Invoke(dmg);
}
