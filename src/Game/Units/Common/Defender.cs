namespace Fenholt.Units;

/// <summary>A unit that goes behind the walls at sunset, and to the next wall when one falls. Shows its wounds.</summary>
public abstract class Defender : UnitObject, IDefence
{
    public List<WoundSpriteHandler> _wounds = [];

    /// <summary>A busy unit does not go to the walls, and neither does one outside the settlement.</summary>
    protected virtual bool IsBusy => stateData is null || IsSentElsewhere || Occupied || OnBase || InDungeon || !IsActiveAndEnabled || !Movement.Enabled;

    /// <summary>The end of the row behind the wall where it joins.</summary>
    protected virtual StackingPosition PlaceBehindWall => StackingPosition.Front;

    bool IsSentElsewhere => WaitForOrder && WorkZone is EquipInteractionZone;

    // Units without a row in the balance table never call InitHealth.
    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var wound in _wounds) wound.Init(this);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ListenForCall(true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ListenForCall(false);
    }

    protected virtual void ListenForCall(bool listens)
    {
        DayNightCycle.onSunset -= DefenceWalls;
        gameManager.OnBaseRemoved -= DefenceWalls;
        if (!listens) return;
        DayNightCycle.onSunset += DefenceWalls;
        gameManager.OnBaseRemoved += DefenceWalls;
    }

    public override void SetStats(UnitDataAccessor statsData)
    {
        base.SetStats(statsData);
        AttackType?.Initialize(statsData.combat_params);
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
        if (ShowWounds()) WoundHeals();
    }

    /// <summary>Joins the defence line of its side, unless it is busy.</summary>
    public override void DefenceWalls()
    {
        if (!IsBusy && gameManager.LineOfSide(Transform).Get<RecruitsStacking>() is { } stacking) AddToStacking(stacking);
    }

    public virtual void AddToStacking(RecruitsStacking stacking)
    {
        ClearDestination();
        stacking.TryAddToBack(this, PlaceBehindWall, doSort: true);
    }

    protected virtual void WoundHeals() { }

    /// <returns>Whether any wound looks different now.</returns>
    protected bool ShowWounds()
    {
        var changed = false;
        foreach (var wound in _wounds) changed |= wound.EvaluateWounds(Health);
        return changed;
    }
}
