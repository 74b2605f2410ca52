/*
 * Offers an upgrade after two tests: the module must allow one, and then the building must have
 * full health and a next level. Health changes repeat the tests, as does each price update.
 */
namespace Fenholt.Buildings;

/// <summary>Starts the next level of an undamaged building.</summary>
public sealed class UpgradeBut : ConstructionBut
{
    protected override bool CanPerform => building.integrity.hpPercent >= 1 && HasNextLevel;

    public override void Init()
    {
        base.Init();
        building.integrity.onHealthChange += (_, _) => UpdateState();
    }

    protected override void UpdatePrice()
    {
        SetPriceOf(building.upgradesModule.getNextLevelUpgradeRequirements());
        UpdateState();
    }

    void UpdateState()
    {
        if (building.upgradesModule.isItPossibleToUpgrade())
        {
            ShowIf(CanPerform);
            return;
        }
        Deactivate();
        TurnOff(permanent: false);
    }
}
