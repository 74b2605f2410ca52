/*
 * Checks twice a second which units stand in the hero's range and lends them damage, work speed
 * and health. Check first buffs the newcomers, then calls CheckAndUnBuff until nobody is left to
 * release. Both rely on _buffedUnits, which holds the units with a running effect. Disabling stops
 * the checks and ends all effects.
 */
namespace Fenholt.Units;

/// <summary>The hero's aura: units near him hit harder, live longer and work faster.</summary>
public sealed class BuffApplier : Component
{
    const float Interval = 0.5f;

    public required LightWeightSpotRange spot;
    public float damageBuff;
    public float healthBuff;
    public float workSpeedModifier = 1;

    readonly List<UnitObject> _buffedUnits = [];
    DelayedCall? _checks;

    protected override void OnEnabled() => _checks = Repeat(0, Interval, Check);

    protected override void OnDisabled()
    {
        _checks?.Cancel();
        UnBuffEverything();
    }

    public void CheckAndBuff()
    {
        foreach (var collider in spot.CollidedLayers)
        {
            // The list keeps a unit from being buffed again at each check, which would pile up
            // speed and loans.
            if (!collider.TryGet<UnitObject>(out var unit) || _buffedUnits.Contains(unit)) continue;
            _buffedUnits.Add(unit);
            Buff(unit);
        }
    }

    /// <summary>Ends the effect on one unit that has left the aura.</summary>
    /// <returns>Whether there was one.</returns>
    public bool CheckAndUnBuff()
    {
        foreach (var unit in _buffedUnits)
        {
            if (unit.Alive() && IsNear(unit)) continue;
            if (unit.Alive()) UnBuff(unit);
            _buffedUnits.Remove(unit);
            // Returns right after the removal, because the loop can't go on over a changed list.
            // Check calls again for the next unit.
            return true;
        }
        return false;
    }

    public void Buff(UnitObject unit)
    {
        SetDamageBuff(unit, damageBuff);
        unit.MultiplyWorkSpeed(workSpeedModifier);
        unit.LendHealth(healthBuff);
    }

    public void UnBuffEverything()
    {
        foreach (var unit in _buffedUnits)
            if (unit.Alive())
                UnBuff(unit);
        _buffedUnits.Clear();
    }

    void Check()
    {
        CheckAndBuff();
        while (CheckAndUnBuff()) { }
    }

    void UnBuff(UnitObject unit)
    {
        SetDamageBuff(unit, 0);
        // Undoes the factor by its inverse, so workSpeedModifier must not be 0, and the buff
        // values must stay the same while units are buffed.
        unit.MultiplyWorkSpeed(1 / workSpeedModifier);
        unit.TakeBackHealth(healthBuff);
    }

    bool IsNear(UnitObject unit)
    {
        foreach (var collider in spot.CollidedLayers)
            if (collider.Object == unit.Object)
                return true;
        return false;
    }

    static void SetDamageBuff(UnitObject unit, float value)
    {
        // Includes inactive weapons, so a buff also ends on one that was put away meanwhile.
        var attack = unit.Object.GetBelow<MeleeAttack>(includeInactive: true) ?? (Attack?)unit.Object.GetBelow<RangedAttack>(includeInactive: true);
        if (attack is not null) attack.BuffedDamage = value;
    }
}
