/*
 * Carries the id, type, count and slot of one item, as kept in HeroData.active_items.
 */
namespace Fenholt.Data;

public sealed class ItemInfo : UpdatableData
{
    [CloudKey] public string? item_id;
    [CloudKey] public string? item_type;
    [CloudKey] public int count;
    [CloudKey] public string? slot;
}
