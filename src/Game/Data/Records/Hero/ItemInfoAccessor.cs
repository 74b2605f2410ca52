/*
 * Exposes an item's id for reading and its count for changes, raising onChange only when Set
 * reports a different count.
 */
namespace Fenholt.Data;

public sealed class ItemInfoAccessor(ItemInfo data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<ItemInfo>(data, userID, dataPos)
{
    public event Action? onChange;

    public string item_id => _data.item_id ?? "";

    public int count
    {
        get => _data.count;
        set
        {
            if (Set(ref _data.count, value)) onChange?.Invoke();
        }
    }
}
