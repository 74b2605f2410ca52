/*
 * Holds one static table of factors, indexed by damage type and armour type, and translates type
 * names from the balance data into enum values. Initialize fills the table from the configuration,
 * and GetModifier only reads it. The names in s_rows serve both as configuration keys and for
 * parsing.
 */
namespace Fenholt.Actors;

/// <summary>The factors for each kind of damage against each kind of armour. They are loaded at the start of each level.</summary>
public static class DamageModifierController
{
    static readonly (string Id, DamageType Type)[] s_rows =
    [
        ("chopping", DamageType.Chopping),
        ("crushing", DamageType.Crushing),
        ("holy", DamageType.Holy),
        ("natural", DamageType.Natural),
        ("piercing", DamageType.Piercing),
        ("shadow", DamageType.Shadow),
    ];

    /// <summary>
    /// All factors are 1 until Initialize has run, so lookups work before that.
    /// </summary>
    static float[,] s_modifiers = Neutral();

    public static void Initialize(UserDataAccessService userData)
    {
        var config = userData.configs.GetAttackModificatorsConfig();
        // Filled separately and assigned at the end, so an exception while reading a row leaves
        // the previous table in force. Pairs that the loop does not write keep the factor 1.
        var modifiers = Neutral();
        foreach (var (id, type) in s_rows)
        {
            var row = config[id];
            // This factor is fixed in code, while the others in the row come from the
            // configuration.
            modifiers[(int)type, (int)ArmorType.Unmatching] = 0.75f;
            modifiers[(int)type, (int)ArmorType.Light] = row.light_armor;
            modifiers[(int)type, (int)ArmorType.Medium] = row.middle_armor;
            modifiers[(int)type, (int)ArmorType.Heavy] = row.heavy_armor;
            modifiers[(int)type, (int)ArmorType.Holy] = row.holy_armor;
            modifiers[(int)type, (int)ArmorType.Shadow] = row.shadow_armor;
        }
        s_modifiers = modifiers;
    }

    public static float GetModifier(DamageType dmgtype, ArmorType armortype) => s_modifiers[(int)dmgtype, (int)armortype];

    /// <summary>
    /// Null and unknown names become Chopping here, while ParseDamageType returns null and leaves
    /// the choice to its caller.
    /// </summary>
    public static DamageType GetDamageTypeFromString(string? type) => ParseDamageType(type) ?? DamageType.Chopping;

    public static ArmorType GetArmorTypeFromString(string? type) => type switch
    {
        "heavy" => ArmorType.Heavy,
        "holy" => ArmorType.Holy,
        "middle" => ArmorType.Medium,
        "shadow" => ArmorType.Shadow,
        _ => ArmorType.Light,
    };

    internal static DamageType? ParseDamageType(string? type)
    {
        foreach (var row in s_rows)
            if (row.Id == type)
                return row.Type;
        return null;
    }

    static float[,] Neutral()
    {
        // The enum values serve as indexes, so they must run from 0 without gaps.
        var modifiers = new float[Enum.GetValues<DamageType>().Length, Enum.GetValues<ArmorType>().Length];
        for (var damage = 0; damage < modifiers.GetLength(0); damage++)
            for (var armor = 0; armor < modifiers.GetLength(1); armor++)
                modifiers[damage, armor] = 1;
        return modifiers;
    }
}
