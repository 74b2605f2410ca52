/*
 * Holds one unit's id, type, health, place and group as plain fields marked with CloudKey.
 */
namespace Fenholt.Data;

public sealed class UnitStateData : UpdatableData
{
    [CloudKey] public string? unit_id;
    [CloudKey] public float hp;
    [CloudKey] public string? unit_type;
    [CloudKey] public float x_pos;
    [CloudKey] public UnitGroupAttachmentData? group_attachment;
    [CloudKey] public bool is_busy;
    [CloudKey] public OrderedDictionary<string, string>? state_arguments;

    /// <summary>
    /// Attachment and arguments are duplicated, not shared. Missing arguments become an empty
    /// dictionary, and the busy mark is dropped.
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
