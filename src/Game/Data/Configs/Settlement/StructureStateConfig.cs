/*
 * Stores a structure's type, level and hp in the cloud document under those names.
 */
namespace Fenholt.Data;

public sealed class StructureStateConfig : UpdatableData
{
    [DataObjectField] public string? type;
    [DataObjectField] public int level;
    [DataObjectField] public int hp;
}
