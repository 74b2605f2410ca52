/*
 * Carries a unit's figures between the cloud document and UnitDataAccessor, which replaces missing
 * texts and nested records with empty ones. It has no change mark itself, but its armor and combat
 * records do.
 */
namespace Fenholt.Data;

public sealed class UnitDataConfig
{
    [DataObjectField] public ArmorData? armor;
    [DataObjectField] public CombatParamsData? combat_params;
    [DataObjectField] public List<GameCurrencyData>? cost;
    [DataObjectField] public int count;
    [DataObjectField] public string? fraction;
    [DataObjectField] public string? id;
    [DataObjectField] public int level;
    [DataObjectField] public int max_hp;
    [DataObjectField] public List<PerkData>? perks;
    [DataObjectField] public string? race;
    [DataObjectField] public int speed;
    [DataObjectField] public string? type;
    [DataObjectField] public int xp;
}
