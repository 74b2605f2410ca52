namespace Fenholt.Data;

public class StructureUpgradeRequirementData : UpdatableData
{
    [CloudKey] public string? id;
    [CloudKey] public string? type;
    [CloudKey] public int value;
}
