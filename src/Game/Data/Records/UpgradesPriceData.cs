/*
 * Holds three roulette records, of which only continious_buffs_roulette carries CloudKey.
 */
namespace Fenholt.Data;

public class UpgradesPriceData : UpdatableData
{
    [CloudKey] public RoulettesData? continious_buffs_roulette;
    public RoulettesData? temp_buffs_roulette;
    public RoulettesData? perk_roulette;
}
