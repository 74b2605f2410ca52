/*
 * Exposes the count and name of one resource. Both setters go through Change, which raises
 * onChange only if the inherited Set returns true.
 */
namespace Fenholt.Data;

public sealed class ResourceDataAccessor(ResourceData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessorDatabaseSync<ResourceData>(data, userID, dataPos)
{
    public event Action<ResourceDataAccessor>? onChange;

    public int resource_count { get => _data.resource_count; set => Change(ref _data.resource_count, value); }
    /// <summary>
    /// A null name reads as an empty string.
    /// </summary>
    public string resource_name { get => _data.resource_name ?? ""; set => Change(ref _data.resource_name, value); }

    void Change<T>(ref T field, T value)
    {
        if (Set(ref field, value)) onChange?.Invoke(this);
    }
}
