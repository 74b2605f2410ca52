namespace Fenholt.Units;

/// <summary>
/// The hero fights by himself: as long as somebody stands before him he swings in an even rhythm, and the
/// blow of each swing falls where its clip says.
/// </summary>
public sealed class PlayerMeleeAttack : Component
{
    const int MostInReach = 32;

    public readonly SceneEvent onDealDamage = [];
    public readonly SceneEvent onStartAttack = [];

    public required Player player;
    public LayerMask targetLayers;
    public ParticleSystem? hitEffect;

    /// <summary>Starts at the hero and reaches forward; a little further than his weapon.</summary>
    public required BoxCollider attackBox;
    public DamageType dmgType;
    public float autoAttackRange = 4.5f;

    /// <summary>How far he reaches over his own wall, which keeps both sides apart.</summary>
    public float overWall;
    public Template? burnObject;

    readonly List<BaseEntity> _targets = [];
    readonly Collider[] _inReach = new Collider[MostInReach], _between = new Collider[MostInReach];
    CharacterStats _stats = new();
    Vector3 _initSize, _initCenter;
    BaseEntity? _previousTarget;

    public Action? OnBoxDisabled { get; set; }
    public float Damage => _stats.damage;
    public float CritDamage => _stats.crit_damage;
    public float CritChance => _stats.crit_chance;
    public float AttackSpeed => _stats.attack_speed;

    public bool HasTarget => player.Health > 0 && (_targets.Exists(CanBeFought) || FindOverWall() is not null);

    public void Initialize(CharacterStats stats)
    {
        _stats = stats;
        ApplyStats();
        StartRoutine(AutoAttack());
    }

    public void ApplyStats() => SetAttackRange(_stats.attack_range);

    public void SetAttackRange(float range)
    {
        var (size, center) = (attackBox.Size, attackBox.Center);
        (_initSize, _initCenter) = (size with { X = range }, center with { X = range / 2 });
        attackBox.Size = size with { X = range + autoAttackRange };
        attackBox.Center = center with { X = (range + autoAttackRange) / 2 };
    }

    /// <summary>The blow of a swing.</summary>
    public void AttackTarget()
    {
        var target = GetClosestTarget(_targets);
        _previousTarget ??= target;
        var (damage, isCritical) = GetTotalDamage();
        if (target is null || !isTargetReachable(target)) target = FindOverWall();
        if (target is null) return;
        if (isCritical) target.SetCriticalAttack();
        target.ReceiveDamage(damage, dmgType);
        onDealDamage.Invoke();
        hitEffect?.Play();
    }

    /// <summary>The blow of the torch: what can burn catches fire.</summary>
    public void FireAttackWithBoxCast()
    {
        if (burnObject is not null) Burn.SetAlight(_inReach.AsSpan(0, Query(attackBox.Center, attackBox.Size)), burnObject, onDealDamage);
    }

    /// <summary>Once he has begun with somebody, the hero stays with him.</summary>
    public BaseEntity? GetClosestTarget(List<BaseEntity> targets)
    {
        if (CanBeFought(_previousTarget)) return _previousTarget;
        _previousTarget = null;
        BaseEntity? closest = null;
        var best = MathF.Abs(attackBox.Size.X);
        foreach (var target in targets)
        {
            var distance = MathF.Abs(target.Position.X - player.Position.X);
            if (distance >= best || !CanBeFought(target)) continue;
            (closest, best) = (target, distance);
        }
        return closest;
    }

    public bool isTargetReachable(BaseEntity target)
    {
        var count = Query(_initCenter, _initSize);
        for (var i = 0; i < count; i++)
            if (_inReach[i].Get<BaseEntity>() == target)
                return true;
        return false;
    }

    public (float Damage, bool IsCritical) GetTotalDamage()
    {
        var isCritical = _stats.crit_chance >= World.Random.Range(0, 100);
        return (isCritical ? _stats.damage * (_stats.crit_damage + 100) / 100 : _stats.damage, isCritical);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.TryGet<BaseEntity>(out var entity) && !_targets.Contains(entity)) _targets.Add(entity);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.TryGet<BaseEntity>(out var entity)) Forget(entity);
    }

    IEnumerator<Wait> AutoAttack()
    {
        InputEvents.OnAttack?.Invoke();
        yield return Wait.Seconds(_stats.attack_speed);
        while (true)
        {
            if (!HasTarget)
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

    /// <summary>The nearest who stands at the other side of the wall before the hero.</summary>
    BaseEntity? FindOverWall()
    {
        if (overWall == 0) return null;
        var facing = Transform.Scale.X;
        if (WallAhead(facing) is not { } wall) return null;
        var count = Look(facing, targetLayers, _inReach);
        BaseEntity? nearest = null;
        for (var i = 0; i < count; i++)
            if (_inReach[i].TryGet<Enemy>(out var enemy) && CanBeFought(enemy) && (enemy.Position.X - wall.Position.X) * facing > 0
                && (nearest is null || (enemy.Position.X - nearest.Position.X) * facing < 0))
                nearest = enemy;
        return nearest;
    }

    BuildingBarricade? WallAhead(float facing)
    {
        var count = Look(facing, [CollisionLayers.Structure], _between);
        for (var i = 0; i < count; i++)
            if (_between[i].Get<BuildingBarricade>() is { } wall && wall.state.Stands())
                return wall;
        return null;
    }

    int Look(float facing, LayerMask layers, Collider[] found) =>
        World.Physics.OverlapBox(player.Position + new Vector3(facing * overWall / 2, 1, 0), new(overWall / 2, 1, 1), layers, found);

    void Forget(BaseEntity entity)
    {
        _targets.Remove(entity);
        if (_previousTarget == entity) _previousTarget = null;
    }

    static bool CanBeFought(BaseEntity? entity) => entity.Alive() && entity.IsActiveAndEnabled && entity.Health > 0;

    /// <summary>The box is twice as large as it is drawn, as with all blows.</summary>
    int Query(Vector3 center, Vector3 size)
    {
        var middle = Position + new Vector3(center.X * Transform.Scale.X, center.Y, 0);
        return World.Physics.OverlapBox(middle, halfExtents: size, targetLayers, _inReach, Transform.Angle);
    }
}
