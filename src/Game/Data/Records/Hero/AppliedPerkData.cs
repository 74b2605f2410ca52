/*
 * Stores which perk was applied, with the type and id of its target.
 */
namespace Fenholt.Data;

public sealed class AppliedPerkData : UpdatableData
{
    [DataObjectField] public string? perk_id;
    [DataObjectField] public string? perk_target_type;
    [DataObjectField] public string? perk_target_id;
}
