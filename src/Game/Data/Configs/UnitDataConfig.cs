/*
 * Carries a unit's figures, with armor, combat values, costs and perks as nested records. The
 * nested records can be null, while numbers that were not filled in are 0.
 */
namespace Fenholt.Data;

public sealed class UnitDataConfig
{
    [CloudKey] public ArmorData? armor;
    [CloudKey] public CombatParamsData? combat_params;
    [CloudKey] public List<GameCurrencyData>? cost;
    [CloudKey] public int count;
    [CloudKey] public string? fraction;
    [CloudKey] public string? id;
    [CloudKey] public int level;
    [CloudKey] public int max_hp;
    [CloudKey] public List<PerkData>? perks;
    [CloudKey] public string? race;
    [CloudKey] public int speed;
    [CloudKey] public string? type;
    [CloudKey] public int xp;
}
