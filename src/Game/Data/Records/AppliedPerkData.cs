/*
 * Names a perk and its target as plain texts, from which SetProgressStateModule can apply the perk
 * again.
 */
namespace Fenholt.Data;

public sealed class AppliedPerkData : UpdatableData
{
    [CloudKey] public string? perk_id;
    [CloudKey] public string? perk_target_type;
    [CloudKey] public string? perk_target_id;
}
