namespace Fenholt.Meta;

/// <summary>Brings the inventory screen between the days up to date whenever it appears.</summary>
public sealed class MetaInventorySetup : Component
{
    public required InventorySetup inventorySetupper;
    public InventoryPlayerSwitcher? inventoryPlayerSwitcher;

    /// <summary>Shown first.</summary>
    public string heroID = DataStrings.Hero.Warrior;

    /// <summary>Else only once.</summary>
    public bool setUpWhenEnabled = true;

    bool _hasRun;

    protected override void OnFirstRun()
    {
        _hasRun = true;
        inventorySetupper.slotManager.Init();
        inventorySetupper.SetupInventory();
        if (inventoryPlayerSwitcher is null) inventorySetupper.SetupToManageHero(heroID);
        else inventoryPlayerSwitcher.Init(heroID);
        inventorySetupper.slotManager.SelectFirst();
    }

    protected override void OnEnabled()
    {
        if (!_hasRun || !setUpWhenEnabled) return;
        inventorySetupper.SetupInventory();
        inventorySetupper.SetupToManageHero(inventoryPlayerSwitcher?.choosedHeroVisual?.HeroID ?? heroID);
        inventorySetupper.slotManager.SelectFirst();
    }
}
