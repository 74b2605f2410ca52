namespace Fenholt.Actors;

/// <summary>A structure that arrows can damage although it has no <see cref="BaseEntity"/>.</summary>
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
