using Fenholt.Data;
using Fenholt.Level;
using Fenholt.Reusable;
using static Fenholt.Level.IDamageable;

namespace Fenholt.Units;

/// <summary>The first unit of every settlement: it works by day, and by night it stands behind the walls with an axe.</summary>
public sealed class WoodCutterObject : WorkerUnit, IDefence
{
    public List<MultiWoundSpriteHandler> _wounds = [];
    public WoodCutterAnimationController _animController = null!;

    protected override void OnEnabled()
    {
        DayNightCycle.onSunset += DefenceWalls;
        gameManager.OnBaseRemoved += DefenceWalls;
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        DayNightCycle.onSunset -= DefenceWalls;
        gameManager.OnBaseRemoved -= DefenceWalls;
    }

    public override void SetStats(UnitDataAccessor statsData)
    {
        base.SetStats(statsData);
        if (attackType is null) return;
        attackType.Initialize(statsData.combat_params);
        _animController.SetAttackSpeed(attackType.attack_speed);
    }

    public override void InitHealth(float health, float maxHealth)
    {
        base.InitHealth(health, maxHealth);
        foreach (var wound in _wounds) wound.Init(this);
        ShowWounds();
    }

    public override bool ReceiveDamage(float dmg, DamageType dmgType)
    {
        base.ReceiveDamage(dmg, dmgType);
        ShowWounds();
        return false;
    }

    public override void Heal(float amount)
    {
        base.Heal(amount);
        ShowWounds();
    }

    public override void Sit() => _animController.Sit();

    /// <summary>Whoever is free takes a place behind the outermost wall of his side.</summary>
    public override void DefenceWalls()
    {
        if (Occupied || OnBase || HasWorkZone || InDungeon || !IsActiveAndEnabled || !movement.Enabled) return;
        if (gameManager.LineOfSide(Transform).Get<RecruitsStacking>() is { } stacking) AddToStacking(stacking);
    }

    public void AddToStacking(RecruitsStacking stacking)
    {
        if (Stacking != stacking) Stacking?.RemoveRecruit(this);
        ClearDestination();
        stacking.TryAddToBack(this, StackingPosition.Front, doSort: true);
        _recruitStacking = stacking;
    }

    void ShowWounds()
    {
        foreach (var wound in _wounds) wound.EvaluateWounds(health);
    }
}
