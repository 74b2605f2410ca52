/*
 * Shows itself while the building's health is below a threshold, and on a click starts a repair
 * that is free or paid in gems. Each health change tests the threshold again and, unless repairs
 * are free, updates the price.
 */
namespace Fenholt.Buildings;

/// <summary>Offers repairs once a building has lost enough health.</summary>
public sealed class RepairBut : PricedBut
{
    public float healthStepToStartRepair = 0.9f;
    public int repairPrice = 10;
    public bool free = true;

    public override void Init()
    {
        base.Init();
        SetPrice(DataStrings.Resources.gems, repairPrice);
        if (free) switchDataDisplay(PriceDisplay, enabled: false);
        building.integrity.onHealthChange += CheckRepair;
    }

    public override bool TurnOn(bool permanent)
    {
        SetActive(building.integrity.hpPercent < healthStepToStartRepair);
        return base.TurnOn(permanent);
    }

    public override void ButtonClick()
    {
        if (!on || !active) return;
        base.ButtonClick();
        if (free || TryPay()) building.tryStartRepair();
    }

    void CheckRepair(float fraction, float change)
    {
        var isNeeded = fraction < healthStepToStartRepair;
        // The price grows with the damage and is cut to whole gems, at least 1: at health 0.55 and
        // repairPrice 10, 4.5 becomes 4.
        if (isNeeded && !free) SetPrice(DataStrings.Resources.gems, Math.Max(1, (int)((1 - fraction) * repairPrice)));
        if (isNeeded != active) ShowIf(isNeeded);
    }
}
