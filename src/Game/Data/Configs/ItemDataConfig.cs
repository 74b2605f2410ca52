/*
 * Holds an item's settings, with subclasses that add combat values for weapons and armor values
 * for armour.
 */
namespace Fenholt.Data;

public class ItemDataConfig
{
    [CloudKey] public int cool_down;
    [CloudKey] public GameCurrencyData? cost;
    [CloudKey] public int count;
    [CloudKey] public string? id;
    [CloudKey] public int level;
    [CloudKey] public List<PerkData>? perks;
    [CloudKey] public string? type;
}

public sealed class WeaponItemDataConfig : ItemDataConfig
{
    [CloudKey] public CombatParamsData? combat_params;
    [CloudKey] public int condition;
    [CloudKey] public int condition_change_chance;

    /// <summary>
    /// Computed from combat_params on each read, with 0 when a weapon has none; it has no key of
    /// its own.
    /// </summary>
    public int dmg => combat_params?.damage ?? 0;
}

public sealed class ArmourItemDataConfig : ItemDataConfig
{
    [CloudKey] public ArmorData? armor;
}
