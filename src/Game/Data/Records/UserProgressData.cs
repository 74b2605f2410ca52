namespace Fenholt.Data;

public sealed class UserProgressData : UpdatableData
{
    [CloudKey] public OrderedDictionary<string, GameMapData>? maps;
    [CloudKey] public OrderedDictionary<string, HeroData>? user_heroes;
    [CloudKey] public OrderedDictionary<string, ItemInfo>? user_inventory;
    [CloudKey] public UpgradesPriceData? user_prices;
    [CloudKey] public string? choosed_hero;
}
