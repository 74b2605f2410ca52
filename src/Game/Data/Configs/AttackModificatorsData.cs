/*
 * Holds one number for each of five armor types, 0 where none was set.
 */
namespace Fenholt.Data;

public sealed class AttackModificatorsData
{
    [CloudKey] public float heavy_armor;
    [CloudKey] public float holy_armor;
    [CloudKey] public float light_armor;
    [CloudKey] public float middle_armor;
    [CloudKey] public float shadow_armor;
}
