/*
 * Stores one requirement of an upgrade, with a change mark of its own.
 */
namespace Fenholt.Data;

public sealed class StructureUpgradeRequirementData : UpdatableData
{
    [CloudKey] public string? id;
    [CloudKey] public string? type;
    [CloudKey] public int value;
}
