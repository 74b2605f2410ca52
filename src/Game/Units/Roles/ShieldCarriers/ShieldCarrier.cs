namespace Fenholt.Units;

/// <summary>
/// Stands in front and takes blows with its shield. It steps back when the shield breaks,
/// and returns to the front with a new one.
/// </summary>
public sealed class ShieldCarrier : Defender
{
    /// <summary>Seconds until a broken shield is replaced.</summary>
    public float shieldRecoveryTime;
    public required ShieldCarrierAnimationController anim;

    public readonly SceneEvent onShieldDamage = [];
    public readonly SceneEvent onShieldBreak = [];
    public readonly SceneEvent onShieldRecovery = [];

    float _defaultShieldHealth;
    double _getsShieldAt;

    public float shieldHealth { get; private set; }
    public bool HasShield { get; private set; }

    /// <summary>The fraction of the shield's health that is left.</summary>
    public float ShieldStrength => HasShield ? shieldHealth / _defaultShieldHealth : 0;

    public override StackingPosition? FrontPlace => HasShield ? StackingPosition.Front : null;

    /// <summary>Whether it stands behind the wall with a shield, or in front of it without one.</summary>
    public bool IsMisplaced => Stacking is { } line && (HasShield ? line.frontRecruits.Count == 0 : line.frontRecruits.Contains(this));

    protected override void OnFrame()
    {
        base.OnFrame();
        CheckForShieldRecovery();
    }

    public override void InitState(UnitStateDataAccessor stateData, UnitDataAccessor? unitDataConfig, GameEventBus gameEventBus, bool fillDataWithCurrentState)
    {
        shieldHealth = _defaultShieldHealth = unitDataConfig?.armor.value ?? 0;
        HasShield = shieldHealth > 0;
        base.InitState(stateData, unitDataConfig, gameEventBus, fillDataWithCurrentState);
    }

    public override bool ReceiveDamage(float dmg, DamageType dmgType)
    {
        if (!HasShield) return base.ReceiveDamage(dmg, dmgType);
        shieldHealth -= dmg;
        if (shieldHealth > 0) onShieldDamage.Invoke();
        else BreakShield();
        return false;
    }

    public void CheckForShieldRecovery()
    {
        if (HasShield || _defaultShieldHealth <= 0 || Health <= 0 || World.Time.Now < _getsShieldAt) return;
        (HasShield, shieldHealth) = (true, _defaultShieldHealth);
        onShieldRecovery.Invoke();
        ChangeRow();
    }

    public override void Sit() => anim.Sit();

    /// <summary>Joins in front of the wall if that place is free, otherwise behind it.</summary>
    public override void AddToStacking(RecruitsStacking stacking)
    {
        if (IsMisplaced) BelongTo(null);
        ClearDestination();
        if (HasShield) stacking.TryAddToFront(this, StackingPosition.Front, doSort: true);
        if (!stacking.Contains(this)) stacking.TryAddToBack(this, StackingPosition.Front, doSort: true);
    }

    void BreakShield()
    {
        HasShield = false;
        _getsShieldAt = World.Time.Now + shieldRecoveryTime;
        onShieldBreak.Invoke();
        ChangeRow();
    }

    void ChangeRow()
    {
        recruitmentSystem?.ChangeRow(this);
        if (DefendingWalls) DefenceWalls();
    }
}
