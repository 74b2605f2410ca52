using System.Runtime.InteropServices;

namespace Fenholt.Units;

/// <summary>
/// The hero attacks by himself, but only what is in front of him. While an enemy stands there he swings in a steady rhythm, and the clip of the swing
/// decides when the blow lands.
/// </summary>
public sealed class PlayerMeleeAttack : Component
{
    /// <summary>Metres of reach for each metre of the weapon's range.</summary>
    const float Reach = 1.5f;

    /// <summary>An enemy that stands behind the hero, but closer than this, still reaches into the box in front of him.</summary>
    const float Overlap = 0.5f;

    public readonly SceneEvent onDealDamage = [];
    public readonly SceneEvent onStartAttack = [];

    public required Player player;
    public LayerMask targetLayers;
    public ParticleSystem? hitEffect;

    /// <summary>Reaches forward from the hero. It decides when he swings and what he hits.</summary>
    public required BoxCollider attackBox;
    public Template? burnObject;

    readonly List<BaseEntity> _targets = [];
    readonly List<Collider> _found = [];
    CharacterStats _stats = new();
    BaseEntity? _previousTarget;

    public Action? OnBoxDisabled { get; set; }
    public float Damage => _stats.damage;
    public float CritDamage => _stats.crit_damage;
    public float CritChance => _stats.crit_chance;
    public float AttackSpeed => _stats.attack_speed;
    public DamageType dmgType => _stats.damage_type;

    /// <summary>Whether an enemy stands where the hero would strike if he turned around.</summary>
    public bool HasFoeBehind
    {
        get
        {
            FindTarget(side: -1);
            return _targets.Exists(target => !IsProp(target) && (Position.X - target.Position.X) * Transform.Scale.X > Overlap);
        }
    }

    public void Initialize(CharacterStats stats)
    {
        _stats = stats;
        ApplyStats();
        StartRoutine(AutoAttack());
    }

    public void ApplyStats() => SetAttackRange(_stats.attack_range);

    public void SetAttackRange(float range)
    {
        attackBox.Size = attackBox.Size with { X = Reach * range };
        attackBox.Center = attackBox.Center with { X = Reach * range / 2 };
    }

    /// <summary>Called by the clip at the moment in which the swing lands.</summary>
    public void AttackTarget()
    {
        var (damage, isCritical) = GetTotalDamage();
        _previousTarget = FindTarget();
        if (_previousTarget is not { } target) return;
        if (isCritical) target.SetCriticalAttack();
        target.ReceiveDamage(damage, dmgType);
        onDealDamage.Invoke();
        hitEffect?.Play();
    }

    /// <summary>The attack with the torch: sets everything in reach on fire that can burn.</summary>
    public void FireAttackWithBoxCast()
    {
        if (burnObject is null) return;
        // The full size as half extents: the torch reaches further than other attacks.
        Look(attackBox.Size);
        Burn.SetAlight(CollectionsMarshal.AsSpan(_found), burnObject, onDealDamage);
    }

    /// <summary>Prefers the enemy that the hero hit last, then the nearest one. Graves and flowers come after all enemies.</summary>
    public BaseEntity? GetClosestTarget(List<BaseEntity> targets)
    {
        if (_previousTarget is not null && !IsProp(_previousTarget) && targets.Contains(_previousTarget)) return _previousTarget;
        BaseEntity? closest = null;
        foreach (var target in targets)
            if (closest is null || (IsProp(target), WayTo(target)).CompareTo((IsProp(closest), WayTo(closest))) < 0)
                closest = target;
        return closest;
    }

    public (float Damage, bool IsCritical) GetTotalDamage()
    {
        var isCritical = _stats.crit_chance >= World.Random.Range(0, 100);
        return (isCritical ? _stats.damage * (_stats.crit_damage + 100) / 100 : _stats.damage, isCritical);
    }

    IEnumerator<Wait> AutoAttack()
    {
        InputEvents.OnAttack?.Invoke();
        yield return Wait.Seconds(_stats.attack_speed);
        while (true)
        {
            if (player.Health <= 0 || FindTarget() is null)
            {
                yield return Wait.EndOfFrame;
                continue;
            }
            InputEvents.OnAttack?.Invoke();
            onStartAttack.Invoke();
            yield return Wait.Seconds(_stats.attack_speed);
            yield return Wait.NextFrame;
        }
    }

    /// <summary>Searches again for each blow, because the hero may have turned since the last physics step.</summary>
    BaseEntity? FindTarget(int side = 1)
    {
        Look(attackBox.Size / 2, side);
        _targets.Clear();
        foreach (var collider in _found)
            if (collider.TryGet<BaseEntity>(out var target) && target.IsActiveAndEnabled && target.Health > 0)
                _targets.Add(target);
        return GetClosestTarget(_targets);
    }

    void Look(Vector3 halfExtents, int side = 1)
    {
        var center = attackBox.Center with { X = side * attackBox.Center.X * Transform.Scale.X };
        World.Physics.OverlapBox(Position + center, halfExtents, targetLayers, _found, Transform.Angle);
    }

    float WayTo(BaseEntity target) => MathF.Abs(target.Position.X - player.Position.X);

    static bool IsProp(BaseEntity target) => target.Object.Layer == CollisionLayers.Prop;
}
