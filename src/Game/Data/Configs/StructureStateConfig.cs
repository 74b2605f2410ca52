/*
 * Stores a structure's type, level and hp, with the field names as cloud keys.
 */
namespace Fenholt.Data;

public sealed class StructureStateConfig : UpdatableData
{
    [CloudKey] public string? type;
    [CloudKey] public int level;
    [CloudKey] public int hp;
}
