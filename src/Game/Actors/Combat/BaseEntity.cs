namespace Fenholt.Actors;

/// <summary>Whatever has health and can be hit: the hero, units, enemies, buildings.</summary>
public abstract class BaseEntity : Component, IHasDestroyEvents
{
    const float Dead = -1;
    const float PopupHeight = 4;

    static readonly Color CriticalYellow = new(1, 235 / 255f, 4 / 255f);

    public readonly SceneEvent onReceiveDamage = [];

    public float health = 300;
    public ArmorType armorType;
    public float armorValue;
    public Attack? attackType;
    public bool isImmortal;
    public ParticleSystem? healParticles;
    public int _targetingPriority;

    protected float maxHealth;
    protected float _defaultHealth;

    PopupCreator _popupCreator = null!;
    bool _isCritical;

    public float Health => health;
    public float MaxHealth => maxHealth;
    public Attack? AttackType => attackType;
    public int targetingPriority => _targetingPriority;

    public event Action? onDieOrDestroy;
    public Action? onDieOneShot { get; set; }

    /// <summary>The ranges that hold it, which let go of the dead.</summary>
    internal List<Sighting> Sightings { get; } = [];

    [Inject]
    void ConstructPopups(PopupCreator popupCreator) => _popupCreator = popupCreator;

    public virtual void InitHealth(float health, float maxHealth)
    {
        this.maxHealth = maxHealth;
        this.health = health;
    }

    public virtual void InitializeEnemy(UnitDataAccessor data)
    {
        health = maxHealth = _defaultHealth = data.max_hp;
        attackType?.Initialize(data.combat_params);
        armorType = DamageModifierController.GetArmorTypeFromString(data.armor.type);
        armorValue = data.armor.value;
    }

    /// <summary>Applies one hit; a counted hit always costs at least 1. Tells whether the entity is dead afterwards.</summary>
    public virtual bool ReceiveDamage(float damage, DamageType dmgtype)
    {
        if (isImmortal) return false;
        if (health <= 0) return true;

        var dealt = Reduced(damage, dmgtype);
        var left = health - dealt;
        onReceiveDamage.Invoke();
        ViewDamage(dealt, _isCritical);
        _isCritical = false;
        if (left > 0)
        {
            health = left;
            return false;
        }
        health = Dead;
        Die();
        return true;
    }

    /// <summary>What its armour lets through.</summary>
    protected float Reduced(float damage, DamageType type) =>
        MathF.Max(DamageModifierController.GetModifier(type, armorType) * damage - armorValue, 1);

    public virtual void Heal(float amount)
    {
        if (health >= maxHealth) return;
        health = MathF.Min(health + amount, maxHealth);
        if (healParticles is { IsPlaying: false } particles) particles.Play();
    }

    public virtual void Die() { }

    protected void TellGone()
    {
        onDieOrDestroy?.Invoke();
        while (Sightings.Count > 0) Sightings[^1].Range.Leave(this);
    }

    public void AddHealth(float amount) => health += amount;
    public void RemoveHealth(float amount) => health -= amount;
    public void SetCriticalAttack() => _isCritical = true;

    public void ViewDamage(float dmg, bool isCritical)
    {
        var position = Position + new Vector3(0, PopupHeight, 0);
        if (isCritical) _popupCreator.ShowPopup(position, PopupCreator.Whole(dmg), size: 1.9f, _popupCreator.StartOrder + 1, isBold: true, CriticalYellow);
        else _popupCreator.ShowDamage(position, Object.Layer, dmg);
    }
}
