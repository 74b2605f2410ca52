namespace Fenholt.Actors;

/// <summary>Something that arrows damage without being an entity.</summary>
public interface IDamageable
{
    public enum DamageType { Default, Natural, Chopping, Crushing, Piercing, Holy, Shadow }
    public enum ArmorType { Default, Unmatching, Light, Medium, Heavy, Holy, Shadow }

    void DealDamage(float dmg);

    static DamageType parseDataStringToDamageType(string type) => DamageModifierController.ParseDamageType(type)
        ?? throw new ArgumentException("IDamageable.DamageType parse value $\"{type}\" failed");
}

public interface IHasDestroyEvents
{
    event Action? onDieOrDestroy;
}
