namespace Fenholt.Actors;

/// <summary>Lets attacks and arrows hit a prop as if it were a character.</summary>
public sealed class StruckProp : BaseEntity
{
    public required DamageableObject prop;

    protected override void OnFirstRun()
    {
        Health = prop.startHealth;
        prop.Dead.AddListener(End);
    }

    public override bool ReceiveDamage(float damage, DamageType dmgtype)
    {
        if (Health <= 0) return true;
        onReceiveDamage.Invoke();
        ViewDamage(damage, isCritical: false);
        prop.DealDamage(damage);
        return Health <= 0;
    }

    void End(DamageableObject dead)
    {
        Health = 0;
        TellGone();
    }
}
