namespace Fenholt.Meta;

/// <summary>Updates the inventory screen between the days whenever it opens.</summary>
public sealed class MetaInventorySetup : Component
{
    public required InventorySetup inventorySetupper;
    public InventoryPlayerSwitcher? inventoryPlayerSwitcher;

    /// <summary>The hero that is shown first.</summary>
    public string heroID = DataStrings.Hero.Warrior;

    /// <summary>Whether it updates every time it opens, and not only once.</summary>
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
