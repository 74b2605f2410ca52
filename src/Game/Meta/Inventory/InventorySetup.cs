namespace Fenholt.Meta;

/// <summary>Fills an inventory screen from the user's document, for one hero.</summary>
public sealed class InventorySetup : Component
{
    public HeroVisualsSwitcher? heroUiVisuals;
    public InventoryPanel inventory = null!;
    public PlayerChangeHandler? playerChangeHandler;
    public SlotManager slotManager = null!;

    UserDataAccessService _dataAccessService = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => _dataAccessService = dataAccessService;

    public void SetupInventory() => inventory.ShowAllItemsInInventory(_dataAccessService.progress.inventory.items);

    public void SetupToManageHero(string HeroID)
    {
        var hero = new HeroEquipmentDataBridge(_dataAccessService, HeroID);
        if (!hero.isValid) Log.Error($"Hero \"{HeroID}\" is not exist");
        slotManager.Setup(hero);
        playerChangeHandler?.SetCurrentPlayableHeroToCustomize(null);
    }

    public void SetupToManageHero(Player heroClass)
    {
        heroUiVisuals?.ShowHero(heroClass.heroId);
        var hero = new HeroEquipmentDataBridge(_dataAccessService, heroClass.heroId);
        if (!hero.isValid) Log.Error("Hero is not exist");
        slotManager.Setup(hero);
        playerChangeHandler?.SetCurrentPlayableHeroToCustomize(heroClass);
    }
}
