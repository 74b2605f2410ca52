/*
 * Joins the user's data to the screen in two steps: SetupInventory lists the items, and
 * SetupToManageHero gives the slot manager the equipment of one hero. The second step can be
 * repeated alone to change the hero.
 */
namespace Fenholt.Meta;

/// <summary>Fills an inventory screen from the user's document, for one hero.</summary>
public sealed class InventorySetup : Component
{
    public HeroVisualsSwitcher? heroUiVisuals;
    public required InventoryPanel inventory;
    public PlayerChangeHandler? playerChangeHandler;
    public required SlotManager slotManager;

    UserDataAccessService _dataAccessService = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => _dataAccessService = dataAccessService;

    public void SetupInventory() => inventory.ShowAllItemsInInventory(_dataAccessService.progress.inventory.items);

    public void SetupToManageHero(string HeroID) => SetupToManageHero(HeroID, null);
    public void SetupToManageHero(Player heroClass) => SetupToManageHero(heroClass.heroId, heroClass);

    void SetupToManageHero(string heroId, Player? present)
    {
        heroUiVisuals?.ShowHero(heroId);
        var hero = new HeroEquipmentDataBridge(_dataAccessService, heroId);
        // This only logs; the slot manager is still set up with that hero.
        if (!hero.isValid) Log.Error($"Hero \"{heroId}\" does not exist");
        slotManager.Setup(hero);
        // Null if just an id was given, so a hero from an earlier call is not passed on.
        playerChangeHandler?.SetCurrentPlayableHeroToCustomize(present);
    }
}
