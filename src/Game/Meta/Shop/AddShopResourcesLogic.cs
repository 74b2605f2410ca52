namespace Fenholt.Meta;

/// <summary>Gives the player what the market sells.</summary>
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
    /// Adds one of any item, also of equipment that the user already has. After too many failed draws it adds a supply, so that the player always
    /// gets something for the price.
    /// </summary>
    /// <param name="count">The number of draws so far.</param>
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

    /// <summary>Adds a random supply.</summary>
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

/// <summary>Creates the market's service when the first offer needs it.</summary>
public sealed class ShopInstaller : Installer
{
    /// <summary>All kinds of items.</summary>
    public required Item[] items;

    public override void InstallBindings()
    {
        Bindings.Bind(new ItemDesignAssets { items = items });
        Bindings.Bind(Object.Scene!.World.Random);
        Bindings.Bind<AddShopResourcesLogic>();
    }
}
