/*
 * Holds a user's maps, heroes, items, prices and chosen hero; UserProgressAccessor creates prices
 * and inventory if they are missing.
 */
namespace Fenholt.Data;

public sealed class UserProgressData : UpdatableData
{
    [DataObjectField] public OrderedDictionary<string, GameMapData>? maps;
    [DataObjectField] public OrderedDictionary<string, HeroData>? user_heroes;
    [DataObjectField] public OrderedDictionary<string, ItemInfo>? user_inventory;
    [DataObjectField] public UpgradesPriceData? user_prices;
    [DataObjectField] public string? choosed_hero;
}
