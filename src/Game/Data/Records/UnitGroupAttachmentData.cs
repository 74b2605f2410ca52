/*
 * Holds the group a unit is attached to and its position there.
 */
namespace Fenholt.Data;

public sealed class UnitGroupAttachmentData : UpdatableData
{
    [CloudKey] public int position;
    [CloudKey] public string? attachment_type;
    [CloudKey] public string? attach_target_id;

    /// <summary>
    /// isUpdated is not copied, so the clone starts as unchanged.
    /// </summary>
    public UnitGroupAttachmentData Clone() => new()
    {
        position = position,
        attachment_type = attachment_type,
        attach_target_id = attach_target_id,
    };
}
