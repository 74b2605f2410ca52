/*
 * Keeps the health of an entity and turns raw hits into lost health. ReceiveDamage reduces the
 * damage by armour, announces it, shows a popup, and then either stores the remaining health or
 * marks the entity as dead and calls Die. Die does nothing here, so subclasses decide what death
 * means, and they can call TellGone to inform listeners and leave the ranges around them.
 * InitializeEnemy fills health, attack and armour from the unit data.
 */
namespace Fenholt.Actors;

/// <summary>Everything with health that can be hit: the hero, units, enemies, buildings.</summary>
public abstract class BaseEntity : Component, IHasDestroyEvents
{
    const float Dead = -1;
    const float PopupHeight = 4;

    static readonly Color s_criticalYellow = new(1, 235 / 255f, 4 / 255f);

    public readonly SceneEvent onReceiveDamage = [];

    public ArmorType armorType;
    public float armorValue;
    public bool IsImmortal { get; set; }
    public ParticleSystem? healParticles;

    protected float _defaultHealth;

    PopupCreator _popupCreator = null!;
    /// <summary>
    /// Set by SetCriticalAttack before a hit and cleared once that hit is shown. It affects just
    /// the popup, because the attacker has already raised the damage.
    /// </summary>
    bool _isCritical;

    public float Health { get; set; } = 300;
    public float MaxHealth { get; set; }
    public Attack? AttackType { get; set; }
    public int targetingPriority { get; set; }

    public event Action? onDieOrDestroy;
    public Action? onDieOneShot { get; set; }

    [Inject]
    void ConstructPopups(PopupCreator popupCreator) => _popupCreator = popupCreator;

    public virtual void InitHealth(float health, float maxHealth)
    {
        MaxHealth = maxHealth;
        Health = health;
    }

    public virtual void InitializeEnemy(UnitDataAccessor data)
    {
        Health = MaxHealth = _defaultHealth = data.max_hp;
        AttackType?.Initialize(data.combat_params);
        armorType = DamageModifierController.GetArmorTypeFromString(data.armor.type);
        armorValue = data.armor.value;
    }

    /// <summary>Applies one hit, which costs at least 1 health. Returns whether the entity is dead afterwards.</summary>
    public virtual bool ReceiveDamage(float damage, DamageType dmgtype)
    {
        if (IsImmortal) return false;
        if (Health <= 0) return true;

        // With a factor of 0.75 and armour 5, a hit of 20 costs 20 * 0.75 - 5 = 10. With armour 30
        // the result would be -15, which is raised to 1.
        var dealt = Reduced(damage, dmgtype);
        var left = Health - dealt;
        // Raised before Health changes, so listeners still read the health from before the hit.
        onReceiveDamage.Invoke();
        ViewDamage(dealt, _isCritical, isFire: this is IBurnable && dmgtype == DamageType.Natural);
        _isCritical = false;
        if (left > 0)
        {
            Health = left;
            return false;
        }
        // Must be set before Die runs, so that a further hit during Die ends at the check above
        // and does not kill the entity twice.
        Health = Dead;
        Die();
        return true;
    }

    /// <summary>The damage that is left after armour.</summary>
    protected float Reduced(float damage, DamageType type) =>
        MathF.Max(DamageModifierController.GetModifier(type, armorType) * damage - armorValue, 1);

    public virtual void Heal(float amount)
    {
        // Also protects health above the maximum, which AddHealth can produce, from being cut down
        // to it.
        if (Health >= MaxHealth) return;
        Health = MathF.Min(Health + amount, MaxHealth);
        if (healParticles is { IsPlaying: false } particles) particles.Play();
    }

    public virtual void Die() { }

    protected void TellGone()
    {
        onDieOrDestroy?.Invoke();
        // Removes the dead entity from all ranges around it.
        foreach (var collider in Object.GetAll<Collider>())
            foreach (var other in collider.Touched)
                other.Get<SpotRange>()?.Leave(this);
    }

    /// <summary>
    /// Changes the number directly, without the cap that Heal applies.
    /// </summary>
    public void AddHealth(float amount) => Health += amount;
    public void RemoveHealth(float amount) => Health -= amount;
    public void SetCriticalAttack() => _isCritical = true;

    public void ViewDamage(float dmg, bool isCritical, bool isFire = false)
    {
        var position = Position + new Vector3(0, PopupHeight, 0);
        if (isCritical) _popupCreator.ShowPopup(position, PopupCreator.Whole(dmg), size: 1.9f, _popupCreator.StartOrder + 1, isBold: true, s_criticalYellow);
        else if (isFire) _popupCreator.ShowFireDamage(position, dmg);
        else _popupCreator.ShowDamage(position, dmg);
    }
}
