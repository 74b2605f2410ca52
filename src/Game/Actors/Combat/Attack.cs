namespace Fenholt.Actors;

/// <summary>The attack of a fighter. Other parameters can temporarily replace its own, for example on a tower.</summary>
public abstract class Attack : Component
{
    public BoxCollider? attackBox;

    float? _ownDamage;

    public float Damage { get; set; }
    public float CritDamage { get; set; }
    public float CritChance { get; set; }

    /// <summary>
    /// One divided by the <c>attack_speed</c> of the balance table. Enemies pause for this many seconds, so a larger value in the table makes them
    /// faster. For pigs this is the speed of their blows, so a larger value makes them slower.
    /// </summary>
    public float AttackInterval { get; private set; }
    public DamageType DmgType { get; set; }

    /// <summary>Added to the damage while the owner is in the hero's aura.</summary>
    public float BuffedDamage { get; set; }
    public AttackStats? stats { get; private set; }

    public void Initialize(CombatParamsDataAccessor combatParams)
    {
        stats ??= new AttackStats();
        stats.SetNativeAttackStats(combatParams);
        Fill(combatParams);
        AttackInterval = stats.attackSpeed;
    }

    public void SetAttack(CombatParamsDataAccessor combatParams)
    {
        stats ??= new AttackStats();
        stats.ReplaceAttackparams(combatParams);
        ResetParams();
    }

    public void SetAttackToDefault()
    {
        stats!.ClearReplacemetAndUseNativeStats();
        ResetParams();
    }

    /// <summary>Replaces the damage of the balance table. The weapon of a defence post still takes precedence.</summary>
    public void SetOwnDamage(float value)
    {
        _ownDamage = value;
        if (stats?.modifiedStats is null) Damage = value;
    }

    public void ResetParams()
    {
        if (stats?.stats is not { } parameters)
        {
            Log.Error("Reset attack failed");
            return;
        }
        Fill(parameters);
        AttackInterval = parameters.attack_speed;
    }

    public void ChangeDamage(int newDamage) => Damage = newDamage;

    public void SetAttackRange(float range)
    {
        if (attackBox is null) return;
        attackBox.Size = attackBox.Size with { X = range };
        attackBox.Center = new Vector3(0, 0, attackBox.Center.Z);
    }

    void Fill(CombatParamsDataAccessor parameters)
    {
        SetAttackRange(parameters.range);
        Damage = stats?.modifiedStats is null && _ownDamage is { } own ? own : parameters.damage;
        CritDamage = parameters.crit_dmg;
        CritChance = parameters.crit_chance;
        DmgType = DamageModifierController.GetDamageTypeFromString(parameters.type);
    }

    public sealed class AttackStats
    {
        const float NoStatsSpeed = 25;

        public float shootAnimationDuration = 1;

        public CombatParamsDataAccessor? nativeStats { get; private set; }
        public CombatParamsDataAccessor? modifiedStats { get; private set; }
        public CombatParamsDataAccessor? stats => modifiedStats ?? nativeStats;

        /// <summary>The inverse of the configured pause between two attacks.</summary>
        public float attackSpeed => stats is { } current ? 1 / (current.attack_speed * shootAnimationDuration) : NoStatsSpeed;

        public void SetNativeAttackStats(CombatParamsDataAccessor parameters) => nativeStats = parameters;
        public void ReplaceAttackparams(CombatParamsDataAccessor parameters) => modifiedStats = parameters;
        public void ClearReplacemetAndUseNativeStats() => modifiedStats = null;

        public void ApplyStats(Projectile projectile)
        {
            if (stats is { } current) projectile.damage = current.damage;
        }
    }
}
