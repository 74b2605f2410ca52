using System.Runtime.InteropServices;

namespace Fenholt.Units;

/// <summary>
/// The hero fights by himself: as long as somebody stands before him he swings in an even rhythm, and the
/// blow of each swing falls where its clip says.
/// </summary>
public sealed class PlayerMeleeAttack : Component
{
    /// <summary>How far a foe may stand beyond his reach for him to step up, and how fast he does.</summary>
    const float StepsWithin = 1, StepSpeed = 7;

    public readonly SceneEvent onDealDamage = [];
    public readonly SceneEvent onStartAttack = [];

    public required Player player;
    public LayerMask targetLayers;
    public ParticleSystem? hitEffect;

    /// <summary>Where he strikes: it starts at the hero and reaches forward, a little further than his weapon.</summary>
    public required BoxCollider attackBox;
    public float autoAttackRange = 4.5f;

    /// <summary>How far he reaches over his own wall, which keeps both sides apart.</summary>
    public float overWall;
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

    public bool HasFoe => FindTarget() is { } target && !IsProp(target);

    public void Initialize(CharacterStats stats)
    {
        _stats = stats;
        ApplyStats();
        StartRoutine(AutoAttack());
    }

    public void ApplyStats() => SetAttackRange(_stats.attack_range);

    public void SetAttackRange(float range)
    {
        attackBox.Size = attackBox.Size with { X = range + autoAttackRange };
        attackBox.Center = attackBox.Center with { X = (range + autoAttackRange) / 2 };
    }

    /// <summary>The blow of a swing.</summary>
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

    /// <summary>The blow of the torch: what can burn catches fire.</summary>
    public void FireAttackWithBoxCast()
    {
        if (burnObject is null) return;
        // It reaches twice as far as his weapon.
        Look(attackBox.Center, attackBox.Size, targetLayers);
        Burn.SetAlight(CollectionsMarshal.AsSpan(_found), burnObject, onDealDamage);
    }

    /// <summary>Once he has begun with somebody, the hero stays with him. He leaves graves and flowers for whoever can strike back.</summary>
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
            if (player.Health <= 0 || FindTarget() is null && !StepUp())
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

    /// <summary>Whoever stands still does not watch somebody just out of reach: his swing takes him a step closer.</summary>
    bool StepUp()
    {
        if (player.movement.Direction != MovementDirection.Stand || !TargetsAhead(further: StepsWithin).Exists(static target => !IsProp(target))) return false;
        player.movement.KnockBack(StepSpeed, new(Transform.Scale.X, 0, 0));
        return true;
    }

    BaseEntity? FindTarget() => GetClosestTarget(TargetsAhead()) is { } target && !IsProp(target) ? target : FindOverWall() ?? GetClosestTarget(_targets);

    /// <summary>Asked anew for each blow: he may have turned since the last step of physics.</summary>
    List<BaseEntity> TargetsAhead(float further = 0)
    {
        var more = new Vector3(further / 2, 0, 0);
        Look(attackBox.Center + more, attackBox.Size / 2 + more, targetLayers);
        _targets.Clear();
        foreach (var collider in _found)
            if (collider.TryGet<BaseEntity>(out var target) && CanBeFought(target))
                _targets.Add(target);
        return _targets;
    }

    /// <summary>The nearest who stands at the other side of the wall before the hero.</summary>
    BaseEntity? FindOverWall()
    {
        if (overWall == 0) return null;
        var facing = Transform.Scale.X;
        LookOverWall([CollisionLayers.Structure]);
        if (_found.Find(static part => part.Get<BuildingBarricade>() is { } wall && wall.state.Stands()) is not { } wall) return null;
        LookOverWall(targetLayers);
        BaseEntity? nearest = null;
        foreach (var collider in _found)
            if (collider.TryGet<Enemy>(out var enemy) && CanBeFought(enemy) && (enemy.Position.X - wall.Position.X) * facing > 0
                && (nearest is null || WayTo(enemy) < WayTo(nearest)))
                nearest = enemy;
        return nearest;

        void LookOverWall(LayerMask layers) => Look(new(overWall / 2, 1, 0), new(overWall / 2, 1, 1), layers);
    }

    void Look(Vector3 center, Vector3 halfExtents, LayerMask layers) =>
        World.Physics.OverlapBox(Position + center with { X = center.X * Transform.Scale.X }, halfExtents, layers, _found, Transform.Angle);

    float WayTo(BaseEntity target) => MathF.Abs(target.Position.X - player.Position.X);

    static bool IsProp(BaseEntity target) => target.Object.Layer == CollisionLayers.Prop;
    static bool CanBeFought(BaseEntity entity) => entity.IsActiveAndEnabled && entity.Health > 0;
}
