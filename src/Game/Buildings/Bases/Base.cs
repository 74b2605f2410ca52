namespace Fenholt.Buildings;

/// <summary>
/// A structure that exists for one level only, such as graves, temples and simple walls. Structures that are saved, repaired and rebuilt are <see
/// cref="Building"/>s.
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

    /// <summary>Armour and the kind of damage do not matter. Always returns false, even when the structure falls.</summary>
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

    /// <summary>Removes the whole structure.</summary>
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
