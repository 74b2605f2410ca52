namespace Fenholt.Meta;

/// <summary>Hands out what the market sells.</summary>
public sealed class AddShopResourcesLogic
{
    const int LastDraw = 10;

    readonly UserDataAccessService _dataAccess;
    readonly ItemDesignAssets _items;
    readonly GameRandom _random;

    public AddShopResourcesLogic(UserDataAccessService dataAccess, ItemDesignAssets items, GameRandom random)
    {
        (_dataAccess, _items, _random) = (dataAccess, items, random);
        foreach (var record in Inventory.items)
        {
            if (FindItem(record.item_id) is { } item) item.setItemData(record);
            else Log.Error($"Can't find item with id \"{record.item_id}\" in scriptables. Item will not be added in inventory and equipped");
        }
    }

    UserProgressAccessor.Inventory Inventory => _dataAccess.progress.inventory;

    public void AddResources(string resource, int count) => _dataAccess.resources.tryIncreaseResourceCount(resource, count);
    public void AddCoins(int count) => AddResources(DataStrings.Resources.coins, count);

    /// <summary>
    /// One more of anything, also of gear that the user has. After too many misses it is a supply, so that no price is paid for nothing.
    /// </summary>
    /// <param name="count">Of the draws that have been made.</param>
    public Item AddRandomItem(int count)
    {
        for (var draw = count - 1; draw < LastDraw; draw++)
        {
            if (GetRandomItem(_dataAccess.dataAccessor.configs.items) is not { } config) break;
            if (Inventory.FindItemData(config.id) is null || FindItem(config.id) is not { } item) continue;
            item.AddTo(Inventory);
            return item;
        }
        return AddRandomSupply();
    }

    /// <summary>One more of something that is used up.</summary>
    public Item AddRandomSupply()
    {
        var supply = _random.Pick(_items.items.OfType<ExpendableItem>().ToArray());
        supply.AddTo(Inventory);
        return supply;
    }

    public ItemDataConfigAccessor? GetRandomItem(OrderedDictionary<string, ItemDataConfigAccessor> itemData) =>
        itemData.Count == 0 ? null : itemData.GetAt(_random.Range(0, itemData.Count)).Value;

    public Item? FindItem(string id) => _items.findItem(id);
}

/// <summary>Made when the first offer asks for it.</summary>
public sealed class ShopInstaller : Installer
{
    /// <summary>All kinds that there are.</summary>
    public required Item[] items;

    public override void InstallBindings()
    {
        Bindings.Bind(new ItemDesignAssets { items = items });
        Bindings.Bind(Object.Scene!.World.Random);
        Bindings.Bind<AddShopResourcesLogic>();
    }
}
