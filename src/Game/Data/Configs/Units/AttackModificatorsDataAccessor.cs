/*
 * Exposes the five armor numbers for reading only. It needs no user or position, because it never
 * marks or sends its record.
 */
namespace Fenholt.Data;

public sealed class AttackModificatorsDataAccessor(AttackModificatorsData data) : DataAccessorSimple
{
    public float heavy_armor => data.heavy_armor;
    public float holy_armor => data.holy_armor;
    public float light_armor => data.light_armor;
    public float middle_armor => data.middle_armor;
    public float shadow_armor => data.shadow_armor;
}
