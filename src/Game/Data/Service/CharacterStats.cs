namespace Fenholt.Data;

/// <summary>The hero's combat values, including gear, talents and perks. Filled by <see cref="HeroDataAccessor"/>.</summary>
public sealed class CharacterStats
{
    public event Action? onChange;

    public float damage_bonus; // percent
    public float damage;
    public float armorSum;
    public float attack_speed; // seconds between two attacks
    public float crit_damage; // percent on top
    public float crit_chance; // percent
    public float maxhealth;
    public float regen; // health per second
    public float exp_gain; // percent on top
    public float attack_range;
    public readonly Dictionary<ArmorType, float> armour_values_by_type = [];
    public ArmorType equipped_armor;
    public DamageType damage_type;

    internal void NotifyChange() => onChange?.Invoke();
}
