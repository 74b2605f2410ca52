/*
 * Offers two attacks that an owner triggers. AttackWithBoxCast picks one entity, from the spot
 * range if there is one and otherwise from a box query, rolls for a critical hit and deals the
 * damage. FireAttackWithBoxCast uses the box in either case and leaves the ignition to Burn.
 */
namespace Fenholt.Actors;

/// <summary>Hits the target with the highest priority in reach, or sets everything in reach on fire.</summary>
public class MeleeAttack : Attack
{
    const int MostInReach = 32;

    public readonly SceneEvent onDealDamage = [];
    public readonly SceneEvent onDamageEntity = [];

    public LayerMask targetLayers;
    public ParticleSystem? hitEffect;
    public SpotRange? spot;
    public Template? burnObject;

    /// <summary>
    /// Reused by each box query, so only the entries up to the count returned by the latest
    /// QueryBox are valid.
    /// </summary>
    readonly Collider[] _inReach = new Collider[MostInReach];

    public Action? OnBoxEnabled { get; set; }
    public Action? OnBoxDisabled { get; set; }

    public void AttackWithBoxCast()
    {
        if (!IsActiveAndEnabled || FindTarget() is not { } target) return;
        onDamageEntity.Invoke();
        hitEffect?.Play();
        var (dealt, isCritical) = GetTotalDamage();
        // Must come before ReceiveDamage, which reads the flag for its popup and then clears it.
        if (isCritical) target.SetCriticalAttack();
        target.ReceiveDamage(dealt, DmgType);
        onDealDamage.Invoke();
    }

    public void FireAttackWithBoxCast()
    {
        if (burnObject is not null) Burn.SetAlight(_inReach.AsSpan(0, QueryBox()), burnObject, onDealDamage);
    }

    public void UpgradeDamage(float damageValue) => Damage = damageValue;
    public void UpgradeCritChance(float chance) => CritChance = chance;
    public void UpgradeCritDamage(float damage) => CritDamage = damage;

    BaseEntity? FindTarget()
    {
        BaseEntity? target = null;
        foreach (var collider in spot is null ? _inReach.AsSpan(0, QueryBox()) : spot.spottedColliders) target = MoreImportant(target, collider);
        return target;
    }

    /// <summary>
    /// The comparison is strict, so among equal priorities the first one found stays the target.
    /// </summary>
    static BaseEntity? MoreImportant(BaseEntity? target, Collider candidate) =>
        candidate.TryGet<BaseEntity>(out var entity) && (target is null || entity.targetingPriority > target.targetingPriority) ? entity : target;

    int QueryBox()
    {
        if (attackBox is null) return 0;
        // The offset follows the X scale, so an owner mirrored by a negative scale strikes to the
        // other side.
        var centre = Position + new Vector3(attackBox.Center.X * Transform.Scale.X, attackBox.Center.Y, 0);
        return World.Physics.OverlapBox(centre, halfExtents: attackBox.Size, targetLayers, _inReach, Transform.Angle);
    }

    (float Damage, bool IsCritical) GetTotalDamage()
    {
        // CritDamage is a percentage on top of the full damage: with Damage 10, BuffedDamage 2 and
        // CritDamage 50, a critical hit deals 12 * 150 / 100 = 18.
        var isCritical = CritChance >= World.Random.Range(0, 100);
        var full = Damage + BuffedDamage;
        return (isCritical ? full * (CritDamage + 100) / 100 : full, isCritical);
    }
}
