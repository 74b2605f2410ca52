/*
 * Holds one number for each of five kinds of armor, keyed by field name.
 */
namespace Fenholt.Data;

public sealed class AttackModificatorsData
{
    [DataObjectField] public float heavy_armor;
    [DataObjectField] public float holy_armor;
    [DataObjectField] public float light_armor;
    [DataObjectField] public float middle_armor;
    [DataObjectField] public float shadow_armor;
}
