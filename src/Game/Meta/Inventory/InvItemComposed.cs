/*
 * Pairs an item with the balance values found by its id; a missing entry is logged and leaves
 * itemDataConfig null, so callers must check it.
 */
namespace Fenholt.Meta;

/// <summary>An item with its values from the balance table.</summary>
public sealed record InvItemComposed(Item itemAsset, ItemDataConfigAccessor? itemDataConfig)
{
    public static InvItemComposed CreateItemWithConfigDataFromDefault(Item item, UserDataAccessService dataAccessService)
    {
        var config = dataAccessService.configs.getItemConfigData(item.itemID);
        if (config is null) Log.Error($"Config data for item \"{item.itemID}\" is not loaded");
        return new(item, config);
    }
}
