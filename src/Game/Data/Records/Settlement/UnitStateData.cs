/*
 * Holds the saved state of one unit on a map as plain fields, which UnitStateDataAccessor reads
 * and changes.
 */
namespace Fenholt.Data;

public sealed class UnitStateData : UpdatableData
{
    [DataObjectField] public string? unit_id;
    [DataObjectField] public float hp;
    [DataObjectField] public string? unit_type;
    [DataObjectField] public float x_pos;
    [DataObjectField] public UnitGroupAttachmentData? group_attachment;
    [DataObjectField] public bool is_busy;
    [DataObjectField] public OrderedDictionary<string, string>? state_arguments;

    /// <summary>
    /// The copy gets its own dictionary and attachment, so changing it leaves this record alone.
    /// is_busy and isUpdated are not copied and start as false.
    /// </summary>
    public UnitStateData Clone() => new()
    {
        unit_id = unit_id,
        unit_type = unit_type,
        x_pos = x_pos,
        hp = hp,
        state_arguments = state_arguments is null ? [] : new(state_arguments),
        group_attachment = group_attachment?.Clone(),
    };
}
