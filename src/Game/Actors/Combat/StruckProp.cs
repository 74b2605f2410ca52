namespace Fenholt.Actors;

/// <summary>Lets blows and arrows reach a prop as if it were somebody.</summary>
public sealed class StruckProp : BaseEntity
{
    public DamageableObject prop = null!;

    protected override void OnFirstRun()
    {
        health = prop.startHealth;
        prop.Dead.AddListener(End);
    }

    public override bool ReceiveDamage(float damage, DamageType dmgtype)
    {
        if (health <= 0) return true;
        onReceiveDamage.Invoke();
        ViewDamage(damage, isCritical: false);
        prop.DealDamage(damage);
        return health <= 0;
    }

    void End(DamageableObject dead)
    {
        health = 0;
        TellGone();
    }
}
