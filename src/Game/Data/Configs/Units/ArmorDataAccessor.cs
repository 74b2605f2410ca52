/*
 * Reads and changes an armor record, which is marked only when a new value differs from the stored
 * one.
 */
namespace Fenholt.Data;

public sealed class ArmorDataAccessor(ArmorData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<ArmorData>(data, userID, dataPos)
{
    public string type { get => _data.type ?? ""; set => Set(ref _data.type, value); }
    public int value { get => _data.value; set => Set(ref _data.value, value); }
}
