namespace Fenholt.Enemies;

/// <summary>
/// Base class of all enemies. A dead enemy stays on the ground for a moment, is reset and
/// returns to the pool.
/// </summary>
public abstract class Enemy : PooledObject, IBurnable
{
    static readonly Vector3 DIE_TELEPORT_POINT = new(-999, -999, 0);

    public readonly SceneEvent onDie = [];
    public readonly SceneEvent onReturnToPool = [];
    public readonly SceneEvent onReset = [];

    /// <summary>Id of its balance values, for enemies that do not come from a pool.</summary>
    public string configID = "";
    public float poolReturnDelay = 1;
    public TargetShootingPriority? ShootingPriority { get; set; }

    /// <summary>Position of the flames relative to its feet.</summary>
    public Vector3 offset;

    protected ObjectPool _globalObjectPool = null!;
    UserDataAccessService _userData = null!;

    public Movement Movement { get; set; } = null!;

    /// <summary>Null for enemies that cannot burn.</summary>
    public virtual ParticleSystem? FireParticles { get; set; }
    public virtual bool IsBurning { get; set; }

    [Inject]
    void ConstructPool(ObjectPool globalObjectPool, UserDataAccessService userData) => (_globalObjectPool, _userData) = (globalObjectPool, userData);

    protected override void OnFirstRun()
    {
        if (_defaultHealth > 0 || _userData.configs.GetUnitConfig(configID) is not { } config) return;
        InitializeEnemy(config);
        Object.GetBelow<StateManager>()?.Run();
    }

    public override void InitializeEnemy(UnitDataAccessor data)
    {
        base.InitializeEnemy(data);
        Movement.SetMaxSpeed(data.speed);
    }

    public override bool ReceiveDamage(float dmg, DamageType dmgtype)
    {
        if (Health <= 0) return true;
        base.ReceiveDamage(dmg, dmgtype);
        onReceiveDamage.Invoke();
        return Health <= 0;
    }

    public override void Die()
    {
        onDie.Invoke();
        Depart();
        FireParticles?.Stop();
    }

    public void CheckHealth()
    {
        if (Health <= 0) Die();
    }

    public void SetHealth(int health_) => Health = health_;
    public void ResetHealth() => Health = _defaultHealth;
    public void SetSpeed(float speed) => Movement.SetAcceleration(speed);
    public void TeleportAway() => Movement.Position = DIE_TELEPORT_POINT;

    public virtual void Burn(Template burnObject)
    {
        if (FireParticles is null) return;
        if (Actors.Burn.Ignite(this, burnObject, FireParticles, offset) is { } fire)
        {
            fire.onTimePassed += () => IsBurning = false;
            fire.onDamageTimeFunc += ReceiveDamage;
        }
        IsBurning = true;
    }

    /// <summary>For an enemy that will not get up again: returns it to the pool after a delay.</summary>
    protected void Depart()
    {
        TellDeath();
        StartRoutine(ActionDelay.DelayAction(ReturnToPool, poolReturnDelay));
    }

    protected void TellDeath()
    {
        TellGone();
        var once = onDieOneShot;
        onDieOneShot = null;
        once?.Invoke();
    }

    internal void ReturnToPool()
    {
        ResetToDefault();
        onReturnToPool.Invoke();
        _globalObjectPool.ReturnPooledObject(this);
    }

    /// <summary>Undoes all changes since the enemy left the pool.</summary>
    protected virtual void ResetToDefault()
    {
        Object.GetBelow<Burn>(includeInactive: true)?.Object.Destroy();
        IsBurning = false;
        Get<EnemyAIBehaviourModifier>()?.ResetToDefault();
    }
}
