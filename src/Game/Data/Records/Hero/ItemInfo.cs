/*
 * Stores one item of a hero: its id, type, count and slot.
 */
namespace Fenholt.Data;

public sealed class ItemInfo : UpdatableData
{
    [DataObjectField] public string? item_id;
    [DataObjectField] public string? item_type;
    [DataObjectField] public int count;
    [DataObjectField] public string? slot;
}
