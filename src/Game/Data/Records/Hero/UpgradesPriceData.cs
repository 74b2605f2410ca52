/*
 * Holds the prices of three roulettes and their offers; UpgradesPriceDataAccessor creates
 * whichever of them are missing.
 */
namespace Fenholt.Data;

public sealed class UpgradesPriceData : UpdatableData
{
    [DataObjectField] public RoulettesData? continious_buffs_roulette;
    public RoulettesData? temp_buffs_roulette;
    public RoulettesData? perk_roulette;
    [DataObjectField] public OrderedDictionary<string, RouletteOfferData>? offers; // by roulette
}
