/*
 * Rebuilds the bar from the hero's stored equipment whenever UpdateQuickBar is called: on
 * enabling, after the optional delay, and when a supply is put into the bag. Each rebuild empties
 * the slots, binds the supplies to their inventory records and then places the equipped ones by
 * slot id. The slots get the player's change handler on the first run.
 */
namespace Fenholt.Meta;

/// <summary>Fills the quick bar of a level with the hero's supplies.</summary>
public sealed class InGameQuickBar : Component
{
    public string HeroID = DataStrings.Hero.Warrior;
    public QuickBarSlot[] slots = [];

    /// <summary>All kinds of supplies.</summary>
    public ExpendableItem[] expItemAssets = [];

    /// <summary>Simulates a slow start, for developers.</summary>
    public bool wait2SecBeforeInit;

    UserDataAccessService _dataAccessService = null!;
    Player _player = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService, Player player) => (_dataAccessService, _player) = (dataAccessService, player);

    protected override void OnEnabled() => UpdateQuickBar();

    protected override void OnFirstRun()
    {
        foreach (var slot in slots) slot.Init(_player.Require<PlayerChangeHandler>());
        if (wait2SecBeforeInit) Delay(2, () =>
        {
            // Must be cleared before the call, which would otherwise return with the bar still
            // empty.
            wait2SecBeforeInit = false;
            UpdateQuickBar();
        });
    }

    public void UpdateQuickBar()
    {
        foreach (var slot in slots) slot.PutItemInSLot(null);
        if (wait2SecBeforeInit) return;
        // Includes items without a slot, because some have their own keys.
        foreach (var item in expItemAssets) item.setItemData(_dataAccessService.progress.inventory.FindItemData(item.itemID));
        new HeroEquipmentDataBridge(_dataAccessService, HeroID).getEquippedQuickBarItemsConfigs(out var records);
        foreach (var record in records ?? [])
        {
            // Skips an unknown item, or one for which no record was bound above, without a
            // message; a missing slot is logged.
            if (findItemAsset(record.item_id) is not { itemData: not null } item) continue;
            if (findSlot(record.slot) is { } slot) slot.PutItemInSLot(item);
            else Log.Error($"The quick bar has no slot \"{record.slot}\" for the item \"{record.item_id}\". It will not be added");
        }
    }

    public QuickBarSlot? findSlot(string? slotID) => Array.Find(slots, slot => slot.slotId == slotID);
    public ExpendableItem? findItemAsset(string? itemID) => Array.Find(expItemAssets, item => item.itemID == itemID);
}
