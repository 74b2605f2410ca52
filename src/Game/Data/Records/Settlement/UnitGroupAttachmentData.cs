/*
 * Records an attachment by position, type and target id.
 */
namespace Fenholt.Data;

public sealed class UnitGroupAttachmentData : UpdatableData
{
    [DataObjectField] public int position;
    [DataObjectField] public string? attachment_type;
    [DataObjectField] public string? attach_target_id;

    /// <summary>
    /// Copies field by field, so a new field must be added here or clones will lack it.
    /// </summary>
    public UnitGroupAttachmentData Clone() => new()
    {
        position = position,
        attachment_type = attachment_type,
        attach_target_id = attach_target_id,
    };
}
