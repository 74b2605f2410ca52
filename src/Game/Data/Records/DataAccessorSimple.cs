namespace Fenholt.Data;

/// <summary>Builds the accessors of child records; the base of everything that wraps a record.</summary>
public abstract class DataAccessorSimple
{
    protected delegate Acc Create<in Data, out Acc>(Data record, string userID, FirestoreDataPosition position);

    /// <param name="key">Where the dictionary stands inside <paramref name="parentPos"/>.</param>
    protected static OrderedDictionary<string, Acc> fillDataAccessorsDict<Data, Acc>(
        OrderedDictionary<string, Data>? dataDict, string key, FirestoreDataPosition parentPos, string userID, Create<Data, Acc> create)
        where Data : class
    {
        var accessors = new OrderedDictionary<string, Acc>(dataDict?.Count ?? 0);
        var position = Inside(parentPos, key);
        foreach (var (id, record) in dataDict ?? [])
            if (record is not null)
                accessors.Add(id, create(record, userID, Inside(position, id)));
        return accessors;
    }

    /// <summary>Elements of a list have no place of their own: all of them carry the list's.</summary>
    protected static List<Acc> fillDataAccessorsList<Data, Acc>(
        List<Data>? dataList, string key, FirestoreDataPosition parentPos, string userID, Create<Data, Acc> create)
        where Data : class
    {
        var position = Inside(parentPos, key);
        return [.. from record in dataList ?? [] where record is not null select create(record, userID, position)];
    }

    protected static FirestoreDataPosition Inside(FirestoreDataPosition position, string key, bool isListPos = false) =>
        FirestoreDataPosition.getPositionForInnerData(position, key, isListPos);
}
