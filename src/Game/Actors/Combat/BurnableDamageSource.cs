namespace Fenholt.Actors;

/// <summary>Lets fire hurt a prop.</summary>
public class BurnableDamageSource : DamageSource, IBurnable
{
    public readonly SceneEvent<float> DamageDealed = [];

    public ParticleSystem? fireParticles;
    public Vector3 burnOffset;

    public override SceneEvent<float> DamageDealedEvent => DamageDealed;
    public virtual bool IsBurning { get; set; }
    public virtual ParticleSystem? FireParticles => fireParticles;

    public virtual void Burn(Template burnObject)
    {
        if (fireParticles is null) return;
        if (Actors.Burn.Ignite(this, burnObject, fireParticles, burnOffset) is { } fire)
        {
            fire.onTimePassed += () => IsBurning = false;
            fire.onDamageTime += DealDamage;
        }
        IsBurning = true;
    }

    public virtual void DealDamage(float dmg, DamageType dmgtype) => DamageDealed.Invoke(dmg);
}
