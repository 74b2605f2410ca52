/*
 * Reads item records through accessors that mirror the record classes. Create is the way in when
 * the kind of item is not known, since calling the base constructor on a weapon would hide its
 * combat values. Nested values get accessors of their own, at a position inside the item's.
 */
namespace Fenholt.Data;

public class ItemDataConfigAccessor(ItemDataConfig data, string userID, FirestoreDataPosition dataPos) : DataAccessorSimple
{
    public ItemDataConfig data { get; } = data;
    /// <summary>
    /// A missing cost is replaced by a new record that only this accessor receives; data.cost stays
    /// null.
    /// </summary>
    public GameCurrencyDataAccessor cost { get; } = new(data.cost ?? new(), userID, Inside(dataPos, "cost"));

    public int cool_down => data.cool_down;
    public int count => data.count;
    public string id => data.id ?? "";
    public int level => data.level;
    public string type => data.type ?? "";
    /// <summary>
    /// Unlike cost, a null list is replaced in the record itself, so perks added through this
    /// property stay there.
    /// </summary>
    public List<PerkData> perks => data.perks ??= [];

    /// <summary>
    /// Chooses by the runtime type, so a weapon held in an ItemDataConfig variable still gets the
    /// weapon accessor. A new subclass needs its own case, or it falls through to the plain
    /// accessor.
    /// </summary>
    public static ItemDataConfigAccessor Create(ItemDataConfig data, string userID, FirestoreDataPosition dataPos) => data switch
    {
        WeaponItemDataConfig weapon => new WeaponItemDataConfigAccessor(weapon, userID, dataPos),
        ArmourItemDataConfig armour => new ArmourItemDataConfigAccessor(armour, userID, dataPos),
        _ => new ItemDataConfigAccessor(data, userID, dataPos),
    };
}

public sealed class WeaponItemDataConfigAccessor(WeaponItemDataConfig weapon, string userID, FirestoreDataPosition dataPos)
    : ItemDataConfigAccessor(weapon, userID, dataPos)
{
    /// <summary>
    /// Without combat parameters, this wraps a new default record and is not null.
    /// </summary>
    public CombatParamsDataAccessor combat_params { get; } = new(weapon.combat_params ?? new(), userID, Inside(dataPos, "combat_params"));

    public int condition => weapon.condition;
    public int condition_change_chance => weapon.condition_change_chance;
}

public sealed class ArmourItemDataConfigAccessor(ArmourItemDataConfig armour, string userID, FirestoreDataPosition dataPos)
    : ItemDataConfigAccessor(armour, userID, dataPos)
{
    public ArmorDataAccessor armor { get; } = new(armour.armor ?? new(), userID, Inside(dataPos, "armor"));
}
