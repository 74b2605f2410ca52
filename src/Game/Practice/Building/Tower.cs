/*
 * Adds staged damage pictures to a manned structure, refreshed from the health share at the first
 * run and after damage or healing, and an event for each recruit that gets a place.
 */
namespace Fenholt.Practice;

public sealed class Tower : MannedBase
{
    public StagedDestructionObjects? stagedObjects;

    /// <summary>Raised when an archer or crossbowman has climbed it.</summary>
    public event Action? OnTowerEquip;

    protected override void OnFirstRun()
    {
        base.OnFirstRun();
        stagedObjects?.ChangeVisualDependOnHP(HealthShare);
    }

    public override void Equip(UnitObject recruit)
    {
        // The base method may refuse the recruit, and only a grown list proves that it climbed up.
        var before = Recruits.Count;
        base.Equip(recruit);
        if (Recruits.Count > before) OnTowerEquip?.Invoke();
    }

    public override void UnEquip()
    {
        base.UnEquip();
        CanEquipRecruits = true;
    }

    public override void DealDamage(float dmg)
    {
        base.DealDamage(dmg);
        stagedObjects?.PlayBrokeSound();
        stagedObjects?.ChangeVisualDependOnHP(HealthShare);
    }

    public override bool Heal(float value)
    {
        var wasHurt = base.Heal(value);
        stagedObjects?.ChangeVisualDependOnHP(HealthShare);
        return wasHurt;
    }

    /// <summary>Lets its pigs climb down first.</summary>
    public override void LevelUp()
    {
        // Must come before the base call: UnEquip opens the places again, and the base method then
        // closes them for good.
        UnEquip();
        base.LevelUp();
    }
}
