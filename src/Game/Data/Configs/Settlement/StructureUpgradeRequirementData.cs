/*
 * Stores one requirement of a structure upgrade, with a change mark of its own.
 */
namespace Fenholt.Data;

public sealed class StructureUpgradeRequirementData : UpdatableData
{
    [DataObjectField] public string? id;
    [DataObjectField] public string? type;
    [DataObjectField] public int value;
}
