namespace Fenholt.Buildings;

/// <summary>
/// A structure that only lives for one level: what stands on graves and temples, and simple walls. Whoever
/// must be saved, repaired and rebuilt is a <see cref="Building"/>.
/// </summary>
public abstract class Base : BaseEntity, IDamageable, IBaseLevelUppable
{
    public readonly SceneEvent OnRecieveDamage = [];
    public readonly SceneEvent OnDestroy = [];

    public int PlacesCapacity;

    protected GameManager gameManager = null!;
    protected UpgradesManager upgradesManager = null!;

    /// <summary>Whether a defender may climb on now.</summary>
    public virtual bool CanEquipRecruits { get; set; }

    protected float HealthShare => Health / MaxHealth;

    [Inject]
    public void Construct(GameManager gameManager, UpgradesManager upgradesManager) =>
        (this.gameManager, this.upgradesManager) = (gameManager, upgradesManager);

    protected override void OnCreated() => Health = MaxHealth;

    /// <summary>Neither armour nor kind of damage count. Nobody learns from the answer whether it fell.</summary>
    public override bool ReceiveDamage(float damage, IDamageable.DamageType dmgtype)
    {
        DealDamage(damage);
        return false;
    }

    public virtual void DealDamage(float dmg)
    {
        OnRecieveDamage.Invoke();
        Health -= dmg;
        if (Health <= 0) Destroy();
    }

    /// <summary>Takes the whole structure away.</summary>
    public new virtual void Destroy()
    {
        AnalyticsEvents.BaseDestroyed(Object.Name);
        OnDestroy.Invoke();
        Object.SetActive(false);
    }

    public virtual void Equip(UnitObject recruit) { }

    public virtual void LevelUp()
    {
        if (Get<BoxCollider>() is { } box) box.Enabled = false;
    }

    /// <summary>Whether there was anything to heal.</summary>
    public new virtual bool Heal(float value)
    {
        var wasHurt = Health < MaxHealth;
        Health = wasHurt ? MathF.Min(Health + value, MaxHealth) : MaxHealth;
        return wasHurt;
    }

    public virtual void initLocalState(UserStructureDataAccessor structureData) => Health = structureData.hp;

    public virtual void initLocalState(UserStructureDataAccessor structureData, StructureConfigDataAccessor structureConfig) =>
        InitHealth(structureData.hp, structureConfig.getLevelDataOfStructure(structureData.level)?.max_hp ?? structureConfig.max_hp);

    public virtual void Activate() { }
    public virtual void Deactivate() { }
}
