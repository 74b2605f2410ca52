namespace Fenholt.Units;

/// <summary>A unit that goes behind the walls at sunset, and to the next ones when they fall. Its wounds can be seen.</summary>
public abstract class Defender : UnitObject, IDefence
{
    public List<WoundSpriteHandler> _wounds = [];

    /// <summary>Whoever is busy hears no call to the walls.</summary>
    protected virtual bool IsBusy => Occupied || OnBase || InDungeon || !IsActiveAndEnabled || !movement.Enabled;

    /// <summary>Its end of the row behind the wall.</summary>
    protected virtual StackingPosition PlaceBehindWall => StackingPosition.Front;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ListenForCall(true);
        gameManager.OnBaseRemoved += DefenceWalls;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ListenForCall(false);
        gameManager.OnBaseRemoved -= DefenceWalls;
    }

    protected virtual void ListenForCall(bool listens)
    {
        DayNightCycle.onSunset -= DefenceWalls;
        if (listens) DayNightCycle.onSunset += DefenceWalls;
    }

    public override void SetStats(UnitDataAccessor statsData)
    {
        base.SetStats(statsData);
        attackType?.Initialize(statsData.combat_params);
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

    /// <summary>Whoever is free takes a place behind the outermost wall of his side.</summary>
    public override void DefenceWalls()
    {
        if (!IsBusy && gameManager.LineOfSide(Transform).Get<RecruitsStacking>() is { } stacking) AddToStacking(stacking);
    }

    public virtual void AddToStacking(RecruitsStacking stacking)
    {
        if (Stacking != stacking) Stacking?.RemoveRecruit(this);
        ClearDestination();
        stacking.TryAddToBack(this, PlaceBehindWall, doSort: true);
        _recruitStacking = stacking;
    }

    protected void ShowWounds()
    {
        foreach (var wound in _wounds) wound.EvaluateWounds(health);
    }
}
