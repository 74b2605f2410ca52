/*
 * Stores the type and value of an armor, with a change mark.
 */
namespace Fenholt.Data;

public sealed class ArmorData : UpdatableData
{
    [DataObjectField] public string? type;
    [DataObjectField] public int value;
}
