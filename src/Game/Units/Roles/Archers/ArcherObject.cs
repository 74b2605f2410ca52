using Fenholt.Buildings;
using Fenholt.Data;
using Fenholt.Effects;
using Fenholt.Level;
using Fenholt.Units;
using static Fenholt.Level.IDamageable;

namespace Fenholt.Characters.Units.Ranged.Archers;

/// <summary>Shoots from the squad, from behind the walls and from posts.</summary>
public sealed class ArcherObject : UnitObject, IKnockable, IDefence
{
    public WoundSpriteHandler? wounds;
    public ArcherAnimationController _animatorController = null!;

    RangedAttack Bow => (RangedAttack)attackType!;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        DayNightCycle.onSunset += DefenceWalls;
        gameManager.OnBaseRemoved += DefenceWalls;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        DayNightCycle.onSunset -= DefenceWalls;
        gameManager.OnBaseRemoved -= DefenceWalls;
    }

    public override void SetStats(UnitDataAccessor statsData)
    {
        Bow.Initialize(statsData.combat_params);
        base.SetStats(statsData);
    }

    public override void InitHealth(float health, float maxHealth)
    {
        base.InitHealth(health, maxHealth);
        wounds?.Init(this);
        wounds?.EvaluateWounds(health);
    }

    public override bool ReceiveDamage(float dmg, DamageType dmgType)
    {
        base.ReceiveDamage(dmg, dmgType);
        wounds?.EvaluateWounds(health);
        return false;
    }

    public override void Heal(float amount)
    {
        base.Heal(amount);
        wounds?.EvaluateWounds(health);
    }

    public void DefenceStructure(ArcherDefencePost post)
    {
        if (post.CanEquipRecruits) post.Equip(this, Bow);
    }

    /// <summary>Whoever is free takes a place behind the outermost wall of his side.</summary>
    public override void DefenceWalls()
    {
        if (Occupied || OnBase || InDungeon || !IsActiveAndEnabled || !movement.Enabled) return;
        if (gameManager.LineOfSide(Transform).Get<RecruitsStacking>() is { } stacking) AddToStacking(stacking);
    }

    public void AddToStacking(RecruitsStacking stacking)
    {
        if (Stacking != stacking) Stacking?.RemoveRecruit(this);
        ClearDestination();
        stacking.TryAddToBack(this, StackingPosition.Back, doSort: true);
    }

    public void SetStillRotation(bool value) => freezeRotation = value;
    public void KnockBack(float force, Vector3 direction) => movement.KnockBack(force, direction);
    public override void Sit() => _animatorController.Sit();
    public override void ToDefault() => Bow.angleType = AngleType.High;
}
