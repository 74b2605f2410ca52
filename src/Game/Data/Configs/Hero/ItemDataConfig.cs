/*
 * Holds an item's settings, with subclasses that add combat values for weapons and armor values
 * for armour. ItemDataConfigAccessor.Create picks the accessor by the record's runtime type.
 */
namespace Fenholt.Data;

public class ItemDataConfig
{
    [DataObjectField] public int cool_down;
    [DataObjectField] public GameCurrencyData? cost;
    [DataObjectField] public int count;
    [DataObjectField] public string? id;
    [DataObjectField] public int level;
    [DataObjectField] public List<PerkData>? perks;
    [DataObjectField] public string? type;
}

public sealed class WeaponItemDataConfig : ItemDataConfig
{
    [DataObjectField] public CombatParamsData? combat_params;
    [DataObjectField] public int condition;
    [DataObjectField] public int condition_change_chance;

    /// <summary>
    /// Derived from combat_params on each read and not mapped itself; a weapon without them has 0
    /// damage.
    /// </summary>
    public int dmg => combat_params?.damage ?? 0;
}

public sealed class ArmourItemDataConfig : ItemDataConfig
{
    [DataObjectField] public ArmorData? armor;
}
