namespace Fenholt.Units;

/// <summary>Stands in front of the others and stops blows with its shield. When the shield breaks, the carrier steps back until it has a new one.</summary>
public sealed class ShieldCarrier : Defender
{
    /// <summary>Seconds from the breaking of the shield until the carrier has a new one.</summary>
    public float shieldRecoveryTime;
    public required ShieldCarrierAnimationController anim;

    public readonly SceneEvent onShieldDamage = [];
    public readonly SceneEvent onShieldBreak = [];
    public readonly SceneEvent onShieldRecovery = [];

    float _defaultShieldHealth;
    double _getsShieldAt;

    public float shieldHealth { get; private set; }
    public bool HasShield { get; private set; }

    /// <summary>The share of the shield's health that is left.</summary>
    public float ShieldStrength => HasShield ? shieldHealth / _defaultShieldHealth : 0;

    public override StackingPosition? FrontPlace => HasShield ? StackingPosition.Front : null;

    /// <summary>
    /// Whether it should change sides: a carrier with a shield stands in front of the wall if there is room, and one without a shield behind it.
    /// </summary>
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

    /// <summary>In front of the wall if it has a shield and there is room, otherwise behind it.</summary>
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
